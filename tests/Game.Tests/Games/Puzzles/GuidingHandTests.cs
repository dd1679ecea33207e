using Fazzle;

namespace Game.Tests.Games.Puzzles;

public class GuidingHandTests
{
    static bool IsShown => Scenes.Find<TutControl>() != null;

    [Fact]
    public void The_hand_is_back_at_each_try_until_the_first_level_is_won()
    {
        using var visit = new PuzzleVisit("car-game");
        visit.Host.Tap("TapToPlay");
        visit.Host.Run(0.3f);
        Assert.True(IsShown);
        visit.Host.Tap(Vector2.Zero);
        Assert.False(IsShown);

        PlayAgain(visit);
        Assert.True(IsShown);

        PuzzleVisit.Game.Win();
        PuzzleVisit.Manager.currentLevel = 1;
        PlayAgain(visit);
        Assert.False(IsShown);
    }

    [Fact]
    public void Who_only_taps_a_plug_sees_again_how_it_is_dragged()
    {
        using var visit = new PuzzleVisit("wire-matching");
        var game = (WireMatching)PuzzleVisit.Game;
        var plug = Canvas.FromScreen(Camera.Main!.ToScreen(game.plugList[0].startPos));
        visit.Host.Hold(plug);
        Assert.False(IsShown);
        visit.Host.Lift();
        Assert.True(IsShown);
        visit.Host.Drag(plug, Canvas.FromScreen(Camera.Main.ToScreen(game.outlets[0].Owner.Position)), 0.2f);
        Assert.Equal((true, false), (game.plugList[0].isDone, IsShown));
    }

    /// <summary>He taps at nothing but the hand.</summary>
    [Fact]
    public void Who_follows_the_hand_lifts_the_cow()
    {
        using var visit = new PuzzleVisit("cow-lifting");
        var hand = Scenes.Find<TutControl>()!.Owner;
        for (var tap = 0; tap < 100 && !PuzzleVisit.Game.IsDecided; tap++)
        {
            visit.Host.Tap(hand.Rect!.AnchoredPosition);
            visit.Host.Run(0.2f);
        }
        Assert.Equal(2, PuzzleVisit.Manager.currentLevel);
    }

    static void PlayAgain(PuzzleVisit visit)
    {
        PuzzleVisit.Manager.PlayAgain();
        visit.Host.Run(0.1f);
    }
}
