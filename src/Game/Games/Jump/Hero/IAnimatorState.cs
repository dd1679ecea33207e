namespace PimbrelJump;

/// <summary>A state of <see cref="HeroAnimator"/>.</summary>
public interface IAnimatorState
{
    void Enter(HeroAnimator animator) { }
    void Update(HeroAnimator animator) { }
}
