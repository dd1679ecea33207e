namespace Simulator;

/// <summary>The countdown of a full-screen ad, the close button that replaces it, and the progress towards a reward.</summary>
sealed class AdTimer
{
    SceneObject count = null!;
    Label seconds = null!;
    Image? bar;
    Label? rewardLabel;
    int shown = -1;

    public SceneObject Close { get; private set; } = null!;

    public static AdTimer Build(SceneObject screen, bool paysReward)
    {
        var corner = new Vector2(1, 1);
        var timer = new AdTimer
        {
            count = screen.Ui("Countdown", -85, -85, 112, 112, corner).Picture("art/ui/round-cream"),
            Close = screen.Ui("AdClose", -85, -85, 112, 112, corner).Picture("art/ui/button-close"),
        };
        timer.seconds = timer.count.Ui("Seconds", 0, 4, 80, 80).Text("", 54).Get<Label>();
        if (!paysReward) return timer;

        var reward = screen.Ui("Reward", 60, -190, 720, 66, new Vector2(0.5f, 1)).Picture("art/ui/bar-frame");
        timer.bar = reward.UiFill("Fill", 9).Picture("art/ui/bar-fill-leaf").GetOrNull<Image>();
        timer.bar!.Fill = FillMode.LeftToRight;
        timer.rewardLabel = reward.UiFill("Promise", 8).Text("", 32, Color.White, outline: 5).GetOrNull<Label>();
        reward.Ui("Gift", -375, 6, 120, 120).Picture("art/ui/icon-gift");
        return timer;
    }

    public void Show(float progress, int secondsLeft, bool canClose)
    {
        count.ActiveSelf = !canClose;
        Close.ActiveSelf = canClose;
        bar?.FillAmount = Math.Min(progress, 1);
        secondsLeft = Math.Max(secondsLeft, 0);
        if (secondsLeft == shown) return;
        shown = secondsLeft;
        seconds.Text = secondsLeft.ToString(System.Globalization.CultureInfo.InvariantCulture);
        if (secondsLeft > 0) rewardLabel?.SetTextByKey("ad_reward_x", secondsLeft);
        else rewardLabel?.SetTextByKey("ad_reward_ready");
    }
}
