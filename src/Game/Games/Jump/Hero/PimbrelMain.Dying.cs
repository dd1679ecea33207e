using System.Collections;

namespace PimbrelJump;

public sealed partial class PimbrelMain
{
    const float KnockbackSeconds = 0.15f, KnockbackX = 1.5f, SinkingGravity = 0.02f, MaxGameOverDelay = 1.95f;

    public bool gameOverCalled;

    /// <summary>Kills the hero. <paramref name="side"/> is 1 if it was hit from the right, otherwise -1.</summary>
    public void Die(int side)
    {
        Log.Info($"GamePimbrelJump_Die_{Game.CurrentLevel}_CarpetIndex_{Game.indexConfiglevelCarpet - 1}");
        Face(side);
        skeletonAnimation.Play("hit");
        isGrounded = true;
        Sounds.EndSongPimbrelSound();
        Sounds.PlayDieSound();
        contacts.IsOn = false;
        StopMove();
        (side == 1 ? hitRight : hitLeft).Play();
        Owner.MoveXTo(-KnockbackX * side, KnockbackSeconds).Ease(Ease.InQuad).OnDone(() =>
        {
            rb.GravityScale = SinkingGravity;
            Run(Cry());
        });
        Sounds.CryDieSound();
        CameraFollowController.Instance!.ShakeOnHit();
        Run(GameOverAfterDelay(MaxGameOverDelay));
    }

    public void Reset(Vector2 position)
    {
        Revive(position);
        SetHop(2.5f, 2);
        _pimbrelFly = FlyPimbrel.NONE;
        _userBooter = false;
        isLanding = false;
        pelican.ActiveSelf = rocket.ActiveSelf = false;
    }

    IEnumerator Cry()
    {
        yield return Wait.Seconds(0.5f);
        skeletonAnimation.Play("die", loop: true);
        EndFxCombo();
        yield return GameOverAfterDelay(1.2f);
    }

    public IEnumerator GameOverAfterDelay(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (gameOverCalled) yield break;
        gameOverCalled = true;
        StopMove();
        Game.EndFXBackGround();
        Game.GameOver();
    }

    public void Ground() => skeletonAnimation.Play("idle", loop: true);

    /// <summary>Revives the hero and lets it drop from the given position.</summary>
    public void Revive(Vector2 position)
    {
        StopRoutines();
        StopMove();
        gameOverCalled = false;
        TouchDown();
        Face(1);
        Ground();
        rb.GravityScale = 1;
        Owner.LocalPosition = position;
        contacts.IsOn = true;
    }
}
