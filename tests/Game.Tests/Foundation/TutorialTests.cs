namespace Game.Tests;

public sealed class TutorialTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly SceneObject play, other;
    int plays, others;

    public TutorialTests()
    {
        TutorialOverlayLayout.Build();
        var screen = UiBuilding.NewCanvas("Screen", 0);
        screen.UiFill("Back").Picture("art/ui/panel-cream");
        play = AddButton(screen, "Play", -200, () => plays++);
        other = AddButton(screen, "Other", 300, () => others++);
    }

    public void Dispose() => host.Dispose();

    static SceneObject AddButton(SceneObject screen, string name, float y, Action tapped) =>
        screen.Ui(name, 150, y, 400, 160).Picture("art/ui/button-lemon").Caption(name).OnTap(tapped);

    [Fact]
    public void Only_the_highlighted_button_can_be_tapped_and_it_still_works()
    {
        var added = 0;
        UITutorial.Instance!.GuideButtonClick(play.Get<Button>(), 0.5f, Color.White, "").Clicked += () => added++;
        host.Run(1.2f);
        host.Tap(other.Position);
        Assert.Equal(0, plays);
        Assert.Equal(0, others);

        host.Tap(play.Position);
        Assert.Equal(1, plays);
        Assert.Equal(1, added);
        host.Step();
        host.Tap("Other");
        host.Tap("Play");
        Assert.Equal(2, plays);
        Assert.Equal(1, others);
        Assert.Null(play.GetOrNull<Group>());

        UITutorial.Instance.GuideButtonClick(other.Get<Button>(), 0, Color.White, "");
        host.Run(0.5f);
        host.Tap(play.Position);
        Assert.Equal(2, plays);
    }

    [Theory]
    [InlineData(0.2f)]
    [InlineData(1.2f)]
    public void A_hint_that_is_repeated_until_completed_can_be_ignored(float after)
    {
        ShowHint(after);
        host.Tap(other.Position);
        Assert.Equal(0, plays);
        Assert.Equal(1, others);
        Assert.False(UITutorial.Instance!.IsGuiding);
        Assert.False(UITutorial.IsCompletedTutorial("play_0"));

        ShowHint(after);
        host.Tap(play.Position);
        Assert.Equal(1, plays);
        Assert.Equal(1, others);
        Assert.False(UITutorial.Instance.IsGuiding);
        Assert.True(UITutorial.IsCompletedTutorial("play_0"));
    }

    [Fact]
    public void The_screen_becomes_usable_again_when_the_highlighted_button_is_destroyed()
    {
        UITutorial.Instance!.GuideButtonClick(play.Get<Button>(), 0, Color.White, "");
        host.Run(0.5f);
        play.Destroy();
        host.Run(0.1f);
        host.Tap("Other");
        Assert.Equal(1, others);
    }

    void ShowHint(float seconds)
    {
        UITutorial.Instance!.GuideButtonClick(play.Get<Button>(), 0.5f, Color.White, "play_0");
        host.Run(seconds);
    }
}
