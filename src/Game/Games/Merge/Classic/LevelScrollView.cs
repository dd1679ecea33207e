/// <summary>A list of a thousand levels that reuses a few rows. Nothing in the game uses this.</summary>
public sealed class LevelScrollView : Component
{
    public required SceneObject levelItemPrefab, content;
    public int totalLevels = 1000, poolSize = 10;

    readonly List<SceneObject> pool = [];
    UiRect contentRectTransform = null!, viewportRectTransform = null!;
    float itemHeight;
    int firstVisibleIndex, lastVisibleIndex;

    protected override void OnStart()
    {
        contentRectTransform = content.Rect;
        viewportRectTransform = content.Parent!.Rect;
        itemHeight = levelItemPrefab.Rect.Size.Y;
        contentRectTransform.SizeDelta = contentRectTransform.SizeDelta with { Y = itemHeight * totalLevels };
        for (var i = 0; i < poolSize; i++) pool.Add(levelItemPrefab.Clone(content));
        UpdateVisibleItems();
    }

    protected override void OnFrame() => UpdateVisibleItems();

    public void UpdateVisibleItems()
    {
        var top = contentRectTransform.AnchoredPosition.Y;
        var first = Math.Clamp((int)(top / itemHeight), 0, totalLevels - 1);
        var last = Math.Clamp((int)((top + viewportRectTransform.Size.Y) / itemHeight), 0, totalLevels - 1);
        if (first == firstVisibleIndex && last == lastVisibleIndex) return;
        firstVisibleIndex = first;
        lastVisibleIndex = last;

        for (var row = 0; row < poolSize && first + row < totalLevels; row++)
        {
            pool[row].Rect.AnchoredPosition = new Vector2(0, -itemHeight * (first + row));
            pool[row].FindBelow<Label>()!.Text = $"Level {first + row + 1}";
        }
    }
}
