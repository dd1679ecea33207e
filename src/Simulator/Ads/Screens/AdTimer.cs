using System.Globalization;

namespace Simulator;

/// <summary>The countdown of a full-screen ad, the close button that replaces it, and the progress towards a reward.</summary>
public sealed class AdTimer
{
    readonly SceneObject countdown;
    readonly Label seconds;
    readonly Image? rewardBar;
    readonly Label? rewardLabel;
    int shownSeconds = -1;

    public AdTimer(SceneObject screen, bool paysReward)
    {
        var corner = Vector2.One;
        countdown = screen.Ui("Countdown", -85, -85, 112, 112, corner).Picture("art/ui/round-cream");
        Close = screen.Ui("AdClose", -85, -85, 112, 112, corner).Picture("art/ui/button-close");
        seconds = countdown.Ui("Seconds", 0, 4, 80, 80).Text("", 54).Get<Label>();
        if (!paysReward) return;

        var reward = screen.Ui("Reward", 60, -190, 720, 66, new Vector2(0.5f, 1)).Picture("art/ui/bar-frame");
        rewardBar = reward.UiFill("Fill", 9).Picture("art/ui/bar-fill-leaf").Get<Image>();
        rewardBar.Fill = FillMode.LeftToRight;
        rewardLabel = reward.UiFill("Promise", 8).Text("", 32, Color.White, outline: 5).Get<Label>();
        reward.Ui("Gift", -375, 6, 120, 120).Picture("art/ui/icon-gift");
    }

    /// <summary>The close button.</summary>
    public SceneObject Close { get; }

    public void Show(float progress, int secondsLeft, bool canClose)
    {
        countdown.ActiveSelf = !canClose;
        Close.ActiveSelf = canClose;
        rewardBar?.FillAmount = Math.Min(progress, 1);

        secondsLeft = Math.Max(secondsLeft, 0);
        if (secondsLeft == shownSeconds) return;
        shownSeconds = secondsLeft;
        seconds.Text = secondsLeft.ToString(CultureInfo.InvariantCulture);
        if (secondsLeft > 0) rewardLabel?.SetTextByKey("ad_reward_x", secondsLeft);
        else rewardLabel?.SetTextByKey("ad_reward_ready");
    }
}
