namespace PimbrelJump;

/// <summary>What happens while the hero's animator is in one state.</summary>
public interface IAnimatorState
{
    void Enter(HeroAnimator animator) { }
    void Update(HeroAnimator animator) { }
}
