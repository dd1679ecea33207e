/// <summary>
/// An endless row: its items are repeated at both ends, and the content jumps by one full row when it reaches the copies.
/// </summary>
public sealed class InfiniteScroll : Component
{
    public required ScrollView scrollRect;

    /// <summary>The items of the content, which is laid out as a row from its left end.</summary>
    public SceneObject[] itemList = [];

    float loopLength;

    protected override void OnStart()
    {
        if (itemList.Length == 0 || scrollRect.Content is not { } content) return;
        var step = itemList[0].Rect.Size.X + (content.GetOrNull<Stack>()?.Gap.X ?? 0);
        var copies = (int)MathF.Ceiling(scrollRect.Owner.Rect.Size.X / step);
        for (var i = 0; i < copies; i++) itemList[i % itemList.Length].Clone(content, withListeners: true);
        for (var i = 0; i < copies; i++) itemList[^(i % itemList.Length + 1)].Clone(content, withListeners: true).MoveToBack();
        content.GetOrNull<Stack>()?.Arrange();
        loopLength = step * itemList.Length;
        content.Rect.AnchoredPosition = content.Rect.AnchoredPosition with { X = -step * copies };
    }

    protected override void OnLateFrame()
    {
        if (loopLength == 0) return;
        var x = scrollRect.Content!.Rect.AnchoredPosition.X;
        if (x > 0) scrollRect.Jump(new Vector2(-loopLength, 0));
        else if (x < -loopLength) scrollRect.Jump(new Vector2(loopLength, 0));
    }
}
