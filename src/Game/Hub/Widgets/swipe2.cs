/// <summary>A row of items of which one is larger and in the middle; buttons step through it. Nothing in the game uses this.</summary>
public sealed class swipe2 : Component
{
    const float Seconds = 0.25f, ChosenSize = 1, ChosenPicture = 1.2f, OtherSize = 0.8f;

    public ScrollView scrollbar = null!;
    public SceneObject imageContent = null!;
    public int currentIndex = 1;

    int Count => scrollbar.Content!.Children.Count;

    public void Next() => Choose(currentIndex + 1);
    public void Back() => Choose(currentIndex - 1);

    protected override void OnStart() => Choose(currentIndex);

    void Choose(int index)
    {
        currentIndex = Math.Clamp(index, 0, Math.Max(Count - 1, 0));
        for (var i = 0; i < Count; i++)
        {
            scrollbar.Content!.Children[i].ScaleTo(i == currentIndex ? ChosenSize : OtherSize, Seconds);
            if (i < imageContent.Children.Count) imageContent.Children[i].ScaleTo(i == currentIndex ? ChosenPicture : OtherSize, Seconds);
        }
        var place = Count > 1 ? currentIndex / (Count - 1f) : 0;
        Tweening.Value(scrollbar.Share.X, place, Seconds, x => scrollbar.Share = scrollbar.Share with { X = x }, Owner);
    }
}
