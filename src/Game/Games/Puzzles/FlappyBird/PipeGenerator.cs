namespace Fazzle;

/// <summary>Sends pairs of candy sticks, each with its gap somewhere else.</summary>
public sealed class PipeGenerator : Component
{
    const float End = -8.5f, HighestGap = 2, SlideHeight = 0.9f, SlideSeconds = 1.3f;

    /// <summary>Makes a pair with its gap in the middle, in mint for those that slide.</summary>
    internal Func<bool, SceneObject> pipePrefab = null!;

    /// <summary>Seconds for a pair to cross, and between two pairs; both shorter the more difficult it is.</summary>
    public float timeMove, timeDelay, difficulty = 1;

    internal bool isSliding;

    int made;

    public void GeneratePipe()
    {
        var isMint = ++made % 2 == 0;
        var pipe = pipePrefab(isMint);
        var slide = isSliding && isMint ? SlideHeight : 0;
        var height = (2 * Dice.Shared.NextSingle() - 1) * (HighestGap - slide);
        pipe.LocalPosition += new Vector2(0, height - slide);
        if (slide > 0) pipe.MoveLocalYTo(pipe.LocalPosition.Y + 2 * slide, SlideSeconds).ToAndFro().Id(this);
        pipe.MoveLocalXTo(End, timeMove / difficulty).Ease(Ease.Linear).Id(this).OnDone(pipe.Destroy);
        Tweening.Call(timeDelay / difficulty, GeneratePipe, this);
    }

    public void StopGen() => Tweens.Kill(this);
}
