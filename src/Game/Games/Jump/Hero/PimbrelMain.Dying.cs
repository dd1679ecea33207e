using System.Collections;

namespace PimbrelJump;

public sealed partial class PimbrelMain
{
    const float KnockSeconds = 0.15f, KnockedTo = 1.5f, SinkingGravity = 0.02f, LatestGameOver = 1.95f;

    public bool gameOverCalled;

    /// <summary>The side is 1 when the killer came from the right, else -1.</summary>
    public void Die(int side)
    {
        Log.Info($"GamePimbrelJump_Die_{Game.CurrentLevel}_CarpetIndex_{Game.indexConfiglevelCarpet - 1}");
        Face(side);
        skeletonAnimation.Play("hit");
        isGrounded = true;
        Sounds.PlayDieSound();
        contacts.IsOn = false;
        StopMove();
        (side == 1 ? hitRight : hitLeft).Play();
        Owner.MoveXTo(-KnockedTo * side, KnockSeconds).Ease(Ease.InQuad).OnDone(() =>
        {
            rb.GravityScale = SinkingGravity;
            Run(Cry());
        });
        Sounds.CryDieSound();
        Run(GameOverAfterDelay(LatestGameOver));
    }

    IEnumerator Cry()
    {
        yield return Wait.Seconds(0.5f);
        skeletonAnimation.Play("die", loop: true);
        EndFxCombo();
        yield return GameOverAfterDelay(1.2f);
    }

    IEnumerator GameOverAfterDelay(float seconds)
    {
        yield return Wait.Seconds(seconds);
        if (gameOverCalled) yield break;
        gameOverCalled = true;
        StopMove();
        Game.EndFXBackGround();
        Game.GameOver();
    }

    /// <summary>Lives again and falls from a place.</summary>
    public void ComeBack(Vector2 from)
    {
        StopRoutines();
        StopMove();
        gameOverCalled = false;
        Ground();
        Face(1);
        skeletonAnimation.Play("idle", loop: true);
        rb.GravityScale = 1;
        Owner.LocalPosition = from;
        contacts.IsOn = true;
    }
}
