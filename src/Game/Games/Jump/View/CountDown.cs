using System.Collections;
using System.Globalization;

namespace PimbrelJump;

/// <summary>Counts down on the screen before a run, then lets its canvas take taps.</summary>
public sealed class CountDown : Component
{
    public required Label timerText;
    public float countdownTime = 3;

    public void StartCountdown() => Run(Countdown());

    public IEnumerator Countdown()
    {
        for (var remaining = countdownTime; remaining > 0; remaining--)
        {
            timerText.Text = MathF.Round(remaining).ToString(CultureInfo.InvariantCulture);
            yield return Wait.Seconds(1);
        }
        timerText.Text = "";
        OnCountdownFinished();
    }

    public void OnCountdownFinished()
    {
        Log.Info("Countdown Finished!");
        OnRaycast();
    }

    public void OnRaycast() => SetTaps(true);
    public void OffRaycast() => SetTaps(false);

    void SetTaps(bool on)
    {
        if (Owner.FindAbove<Canvas>() is { } canvas) canvas.TakesPointers = on;
    }
}
