namespace Fazzle;

/// <summary>What a thing flies to: how it waits, and what it does when the thing comes or passes by.</summary>
sealed class MatchingTarget : Component
{
    /// <summary>The figure or picture that the player sees.</summary>
    public SceneObject body = null!;
    public RigRenderer? figure;

    /// <summary>Of the body, in units.</summary>
    public float height;

    /// <summary>Vanishes in it: a biscuit that is eaten. Else it stays where it came.</summary>
    public bool swallows;

    /// <summary>Makes room for what appears: a chest that opens.</summary>
    public bool opens;

    /// <summary>The thing is on its way: it stretches along its flight.</summary>
    public void Await(SceneObject thing, float seconds, bool isHit)
    {
        thing.PunchScale(0.25f, 0.18f, 2);
        if (swallows && isHit) thing.RotateBy(-360, seconds).Ease(Ease.Linear);
    }

    /// <summary>One of several came; it waits for more. What isn't swallowed makes room on top.</summary>
    public void Keep(SceneObject thing)
    {
        if (swallows || opens) thing.ActiveSelf = false;
        else thing.MoveTo(thing.Position + new Vector2(-0.42f, -0.12f), 0.2f);
        body.PunchScale(0.12f, 0.4f, 3);
    }

    public void Take(SceneObject thing)
    {
        figure?.Play("Happy", loop: true);
        if (swallows || opens) thing.ActiveSelf = false;
        if (opens) body.ActiveSelf = false;
        else body.PunchScale(0.12f, 0.4f, 3);
    }

    /// <summary>It bounces off the body and falls, or flies on where nothing is in its way, and out of the picture.</summary>
    public void Miss(SceneObject thing, bool isSideways)
    {
        const float roundness = 0.8f;
        var reach = (height + thing.Get<SpriteRenderer>()!.LocalBounds.Height * roundness) / 2;
        var knocks = isSideways && MathF.Abs(thing.Position.Y - body.Position.Y) < reach;
        figure?.Play("Sad", loop: true);
        SoundManager.Instance.PlaySFX(knocks ? "Wood" : "Throw");
        if (knocks) body.PunchScale(-0.08f, 0.3f, 2);
        var side = knocks ? -1 : 1;
        var way = new Vector2(isSideways ? side * 2.5f : (thing.Position.X < body.Position.X ? -1 : 1) * 1.2f, -7);
        thing.JumpTo(thing.Position + way, knocks ? 1.6f : 3.2f, 1, 1);
        thing.RotateBy(-side * 420, 1).Ease(Ease.Linear);
    }
}
