using System.Collections;
using System.Globalization;

namespace PimbrelJump;

/// <summary>Counts down on the screen before a run, and opens its canvas for taps when that is over.</summary>
public sealed class CountDown : Component
{
    public float countdownTime = 3;
    public Label timerText = null!;

    public void StartCountdown() => Run(Countdown());

    public IEnumerator Countdown()
    {
        for (var left = countdownTime; left > 0; left--)
        {
            timerText.Text = MathF.Round(left).ToString(CultureInfo.InvariantCulture);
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
        if (Owner.GetAbove<Canvas>() is { } canvas) canvas.TakesPointers = on;
    }
}
