namespace Fishing;

/// <summary>The start panel, shown before the first tap.</summary>
public sealed class UIStart : Component
{
    public required SceneObject touchDetech;
    public required Label bestScore;
    public required UITutorial tutorial;

    public void Initialize()
    {
        touchDetech.ActiveSelf = true;
        // Hidden during the tutorial, which starts the game itself, and whose popup wouldn't cover the ribbon with the game's name.
        Owner.ActiveSelf = !UITutorial.IsDue;
        var best = UIEnd.GetHighestScore();
        bestScore.Owner.ActiveSelf = best > 0;
        bestScore.SetTextByKey("games_best_x", best);
        if (UITutorial.IsDue) tutorial.Initialize();
    }

    public void Clear() => Owner.ActiveSelf = false;
}
