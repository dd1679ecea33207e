/// <summary>An endless row: copies of its items precede and follow it, and the content jumps by one round when it reaches them.</summary>
public class InfiniteScroll : Component
{
    public ScrollView scrollRect = null!;

    /// <summary>The items of the content, which is laid out as a row from its left end.</summary>
    public SceneObject[] itemList = [];

    float round;

    protected override void OnStart()
    {
        if (itemList.Length == 0 || scrollRect.Content is not { } content) return;
        var step = itemList[0].Rect!.Size.X + (content.Get<Stack>()?.Gap.X ?? 0);
        var copies = (int)MathF.Ceiling(scrollRect.Owner.Rect!.Size.X / step);
        for (var i = 0; i < copies; i++) itemList[i % itemList.Length].Clone(content, withListeners: true);
        for (var i = 0; i < copies; i++) itemList[^(i % itemList.Length + 1)].Clone(content, withListeners: true).MoveToBack();
        content.Get<Stack>()?.Arrange();
        round = step * itemList.Length;
        content.Rect!.AnchoredPosition = content.Rect.AnchoredPosition with { X = -step * copies };
    }

    protected override void OnLateFrame()
    {
        if (round == 0) return;
        var x = scrollRect.Content!.Rect!.AnchoredPosition.X;
        if (x > 0) scrollRect.Jump(new Vector2(-round, 0));
        else if (x < -round) scrollRect.Jump(new Vector2(round, 0));
    }
}
