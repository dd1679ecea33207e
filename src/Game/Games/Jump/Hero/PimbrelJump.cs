namespace PimbrelJump;

/// <summary>The state in which the hero rises, until the first downward movement triggers "fall".</summary>
public sealed class PimbrelJump : IAnimatorState
{
    public Body? rb;
    public bool isFall;

    public void Enter(HeroAnimator animator)
    {
        if (GameManager.Instance is { isBoost: true } or { gameOver: true }) return;
        isFall = false;
        rb = animator.Owner.FindAbove<Body>();
    }

    public void Update(HeroAnimator animator)
    {
        if (isFall || PimbrelMain.Instance!.verticalVelocity >= 0) return;
        isFall = true;
        animator.SetTrigger("fall");
    }
}
