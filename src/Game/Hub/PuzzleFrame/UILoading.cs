using System.Collections;

/// <summary>Counts down over a level before it begins.</summary>
public sealed class UILoading : Component
{
    public required Image img_Fill;
    public required Label txt_CountDown;

    public void PlayAnimation(int count, Action? OnDone)
    {
        Owner.ActiveSelf = true;
        Show(count, count);
        Run(CountDown(count, OnDone));
    }

    IEnumerator CountDown(int count, Action? done)
    {
        for (var remaining = count - 1; remaining >= 0; remaining--)
        {
            yield return Wait.Seconds(1);
            Show(remaining, count);
        }
        Owner.ActiveSelf = false;
        done?.Invoke();
    }

    void Show(int remaining, int count)
    {
        img_Fill.FillAmount = (float)remaining / count;
        txt_CountDown.SetValue(remaining);
    }
}
