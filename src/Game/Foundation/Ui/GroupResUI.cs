/// <summary>A preview bubble that moves to its anchor. Its row stays on the screen while its arrow points at the anchor.</summary>
public sealed class GroupResUI : GroupResUI2
{
    public required SceneObject arrow;
    public Vector2 offsetArrow;

    public override void SetAnchorPreview(SceneObject anchor) => anchorPreview = anchor;

    protected override void Place(int count)
    {
        var position = (anchorPreview ?? Owner).Position + offsetPreview;
        holder.Position = position;
        // Row and arrow are placed through world positions and, in AddGroupResUI, are children of
        // the holder, so its scale must be 1 here. ClickPreview sets it to 0 only afterwards.
        holder.LocalScale = Vector2.One;
        var row = listResUI.holdRes ?? listResUI.Owner;
        var halfWidth = WidthOf(row.GetOrNull<Stack>(), count) / 2;
        var (left, right) = View();
        var x = position.X;
        // Only the row is shifted; the arrow keeps the anchor's x. With right = 540 and halfWidth
        // = 100, x = 500 becomes 440.
        if (x + halfWidth > right) x = right - halfWidth;
        else if (x - halfWidth < left) x = left + halfWidth;
        row.Position = row.Position with { X = x };
        arrow.Position = position + offsetArrow;
    }

    /// <summary>
    /// Three cells of 130 with padding 26 and gap 14 give 26 + 390 + 26 + 28 = 470.
    /// </summary>
    static float WidthOf(Stack? grid, int count) =>
        grid == null ? 0 : grid.Padding.Left + grid.Cell.X * count + grid.Padding.Right + grid.Gap.X * (count - 1);

    (float Left, float Right) View()
    {
        if (rectView?.RectOrNull is not { } rect) return (-Canvas.Size.X / 2, Canvas.Size.X / 2);
        var area = rect.Local.Transform(rectView.WorldMatrix);
        return (area.X, area.Right);
    }
}
