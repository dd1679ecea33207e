using System.Collections;

namespace Fishing;

public sealed partial class HookController
{
    const float PoweredMass = 15, MediumMass = 5, LargeMass = 15;

    Routine? autoReturn;
    AudioSource? reelPull;

    /// <summary>Shoots the hook in the direction it points, wherever the player tapped.</summary>
    public void ShootingHook(Vector2 shootPos)
    {
        if (Game.gameState != GameState.Fishing || isShooting || isReturning || isPause) return;
        isShooting = true;
        dotLine.ActiveSelf = false;
        Owner.SetParent(hookHolder);
        rb = Owner.Add(new Body { GravityScale = 0, IsFast = true, FreezeRotation = true });
        rb.ApplyImpulse(Direction(Owner.Rotation) * hookForce);
        SoundManager.Instance.PlaySFX("Throw");
        autoReturn = Run(WatchDistance());
    }

    IEnumerator WatchDistance()
    {
        while (isPause || Vector2.Distance(Owner.Position, hookHolder.Position) < maxDistanceShoot) yield return Wait.Frame;
        SetHookReturn();
    }

    /// <summary>Starts to reel in the hook.</summary>
    public void SetHookReturn()
    {
        if (rb == null) return;
        isReturning = true;
        autoReturn?.Stop();
        rb.Velocity = Vector2.Zero;
        if (isPowerUp)
        {
            rb.Mass = PoweredMass;
            rb.ApplyImpulse(DirectionHome() * powerScale);
        }
        Pose(totalMass < LargeMass ? "keo_can_cau_nhe" : "keo_can_cau_nang");
        SoundManager.Instance.StopSFX(reelPull);
        reelPull = SoundManager.Instance.PlaySFX(Assets.Clip(totalMass < MediumMass
            ? "Fast Reel"
            : totalMass < LargeMass ? "Normal Reel" : "Slow Reel"), 0.5f, 1);
        if (!isPause) return;
        // The hook touched a wall or a mine just as the game was paused.
        Freeze();
        reelPull?.Pause();
    }

    void FinishReturn()
    {
        SoundManager.Instance.StopSFX(reelPull);
        reelPull = null;
        var mass = totalMass;
        Reattach();
        if (itemHolder.Children.Count == 0) isShooting = false;
        else ShowCatch(mass);
        isReturning = false;
    }
}
