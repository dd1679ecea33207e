namespace PimbrelJump;

/// <summary>Counts down on the screen before a run.</summary>
public sealed class CountDown : Component
{
    public float countdownTime = 3;
    public Label timerText = null!;

    public void OnCountdownFinished() { }
}
