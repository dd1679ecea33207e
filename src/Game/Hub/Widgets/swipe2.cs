/// <summary>A row of items of which one is larger and in the centre; buttons step through it. Nothing in the game uses this.</summary>
public sealed class swipe2 : Component
{
    const float Seconds = 0.25f, SelectedSize = 1, SelectedImageSize = 1.2f, OtherSize = 0.8f;

    public required ScrollView scrollbar;
    public required SceneObject imageContent;
    public int currentIndex = 1;

    int Count => scrollbar.Content!.Children.Count;

    public void Next() => Select(currentIndex + 1);
    public void Back() => Select(currentIndex - 1);

    protected override void OnStart() => Select(currentIndex);

    void Select(int index)
    {
        currentIndex = Math.Clamp(index, 0, Math.Max(Count - 1, 0));
        for (var i = 0; i < Count; i++)
        {
            scrollbar.Content!.Children[i].ScaleTo(i == currentIndex ? SelectedSize : OtherSize, Seconds);
            if (i < imageContent.Children.Count)
                imageContent.Children[i].ScaleTo(i == currentIndex ? SelectedImageSize : OtherSize, Seconds);
        }
        var position = Count > 1 ? currentIndex / (Count - 1f) : 0;
        Tweening.Value(scrollbar.ScrollPosition.X, position, Seconds,
            x => scrollbar.ScrollPosition = scrollbar.ScrollPosition with { X = x }, Owner);
    }
}
