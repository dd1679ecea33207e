using System.Collections;

namespace Fishing;

/// <summary>
/// The hook. It swings at rest, flies in the direction it points, catches items
/// that it touches, and is reeled in, more slowly the heavier they are.
/// It has a body only while it is under way.
/// </summary>
public sealed partial class HookController : SceneSingleton<HookController>
{
    const float EmptyMass = 0.2f, HomeTolerance = 0.1f;

    /// <summary>Speed of the swing in degrees a second, and its limits in degrees.</summary>
    public float rotateSpeed = 50, minRotateAngle = -70, maxRotateAngle = 70;

    /// <summary>Distance from the rest position at which the hook turns back, in units.</summary>
    public float maxDistanceShoot = 10;

    /// <summary>Impulse of a shot, force of the reel, and impulse of the reel with the power booster.</summary>
    public float hookForce = 12, returnForce = 1000, powerScale = 300;

    /// <summary>Parent of the catch while it is reeled in.</summary>
    public required SceneObject itemHolder;
    public required SceneObject bucket;

    /// <summary>Creates the object that shows a catch and drops it into the bucket; takes its parent.</summary>
    public required Func<SceneObject, CatchDisplay> fishHolderPrefab;
    public required SceneObject parentFishHoler;
    public required SceneObject FXPower, pimb;

    /// <summary>Shows where the next shot goes.</summary>
    public required SceneObject dotLine;

    /// <summary>Parent of the hook while it is under way. At rest, its parent is <see cref="curParent"/>.</summary>
    public required SceneObject hookHolder;
    public required RigRenderer fisher;
    public required FishingLine line;
    public required Particles caughtFX;
    public required Water2DEffects water;

    public bool isShooting { get; private set; }
    public bool isReturning { get; private set; }
    public bool isPowerUp { get; private set; }

    /// <summary>Mass of the hook with its catch.</summary>
    public float totalMass { get; private set; } = EmptyMass;

    SceneObject curParent = null!;
    Body? rb;
    Vector2 curV;
    bool isPause;

    static GameManager Game => GameManager.Instance!;
    static bool IsAtSea => Game.gameState is GameState.Start or GameState.Fishing;

    protected override void OnStart()
    {
        curParent = Owner.Parent!;
        Game.startEvent += OnFishingHandle;
        Game.pause += HookPause;
        Game.unPause += HookUnPause;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        if (GameManager.Instance is not { } game) return;
        game.startEvent -= OnFishingHandle;
        game.pause -= HookPause;
        game.unPause -= HookUnPause;
    }

    public void OnFishingHandle()
    {
        StopRoutines();
        ResetHook();
        Run(Loop());
    }

    public void HookPause()
    {
        if (!isPause) Freeze();
        isPause = true;
    }

    public void HookUnPause()
    {
        if (isPause && rb != null) rb.Velocity = curV;
        isPause = false;
    }

    /// <summary>Stops the hook, and remembers its velocity for the end of the pause.</summary>
    void Freeze()
    {
        if (rb != null)
        {
            curV = rb.Velocity;
            rb.Velocity = Vector2.Zero;
        }
    }

    IEnumerator Loop()
    {
        while (IsAtSea)
        {
            if (!isPause) Advance();
            yield return Wait.Frame;
        }
        // The hook stops with its catch, since it stays in view while the camera leaves the sea.
        rb?.DestroyComponent();
        rb = null;
        SoundManager.Instance.StopSFX();
        Pose("Idle");
    }

    void Advance()
    {
        if (!isShooting && !isReturning) Swing();
        else if (isReturning && hookHolder.Position.Y - Owner.Position.Y < HomeTolerance) FinishReturn();
    }

    // The line ends where the hook is drawn, which is between two physics steps.
    protected override void OnLateFrame() => line.Show(curParent.Position, Owner.RenderPosition, isReturning ? totalMass : 0);

    // The reel pulls with each step of the physics, so that its strength doesn't depend on the frame rate.
    protected override void OnFixedStep()
    {
        if (rb == null || !isReturning || isPowerUp || isPause) return;
        rb.Mass = totalMass;
        rb.ApplyForce(DirectionHome() * returnForce * Time.FixedStep);
    }

    /// <summary>Resets the hook, its catch and the power booster for the next round.</summary>
    public void ResetHook()
    {
        foreach (var item in itemHolder.Children) item.Destroy();
        Reattach();
        FXPower.ActiveSelf = isPowerUp = isShooting = isReturning = false;
    }

    void Reattach()
    {
        rb?.DestroyComponent();
        rb = null;
        Owner.SetParent(curParent);
        Owner.LocalPosition = Vector2.Zero;
        UpdateRotation();
        totalMass = EmptyMass;
        dotLine.ActiveSelf = true;
    }

    void Pose(string animation)
    {
        if (fisher.Current()?.Animation != animation) fisher.Play(animation, loop: true, mix: 0.15f);
    }

    Vector2 DirectionHome() => ItemMovingController.Normalize(hookHolder.Position - Owner.Position);
}
