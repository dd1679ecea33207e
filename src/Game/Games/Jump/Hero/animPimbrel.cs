namespace PimbrelJump;

/// <summary>Lets an animation tell the animator that the feet touch the ground. Nothing in the game uses this.</summary>
public sealed class animPimbrel : Component
{
    public void Ground() => GetOrNull<HeroAnimator>()?.SetTrigger("touchGround");
}
