using System.Collections;

namespace PimbrelJump;

/// <summary>Shows the next floating gift a moment after one was caught.</summary>
public sealed class GiftController : Component
{
    const float Pause = 1;

    public required GiftManager gift;

    protected override void OnCreate()
    {
        gift._giftController += StartLoopGift;
        gift.Initialize();
    }

    public void StartLoopGift() => Run(CallGitf());

    static IEnumerator CallGitf()
    {
        yield return Wait.Seconds(Pause);
        // During a flight, the gift would be hidden behind the score and the balances.
        yield return Wait.Until(static () => !PimbrelMain.Instance!.IsAloft);
        ScoreController.Instance!.Git();
    }
}
