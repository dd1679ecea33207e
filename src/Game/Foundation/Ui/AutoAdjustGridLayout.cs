/// <summary>
/// Fits the object's length to its single row or column of children, such as a scrolling list. Nothing in the game uses this.
/// </summary>
public sealed class AutoAdjustGridLayout : Component
{
    const float SidePadding = 30;

    Stack? gridLayout;

    protected override void OnStart()
    {
        gridLayout = GetOrNull<Stack>();
        AdjustGridLayoutSize();
    }

    protected override void OnEnable() => AdjustGridLayoutSize();

    /// <summary>Fits the length to the current children; call this again when their number has changed.</summary>
    public void AdjustGridLayoutSize()
    {
        if (gridLayout == null || Owner.RectOrNull is not { } rect) return;
        var count = Owner.Children.Count;
        var length = gridLayout.Gap * (count - 1) + gridLayout.Cell * count;
        var isColumn = gridLayout is { Layout: StackLayout.Down } or { Layout: StackLayout.Grid, Columns: 1 };
        rect.SizeDelta = isColumn ? rect.SizeDelta with { Y = length.Y } : rect.SizeDelta with { X = length.X + SidePadding };
    }
}
