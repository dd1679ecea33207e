using Hub;

namespace PimbrelMain;

/// <summary>The result screen of a won level, with buttons for the next level and for home.</summary>
public sealed class WinGameUI : BaseUI
{
    public required Button nextLevelBtn, HomeBtn;

    /// <summary>The win streak, with its target if there is a prize; without a prize, only shown from the second win on.</summary>
    public required SceneObject streak;

    /// <summary>The icon of the prize for the streak.</summary>
    public required Image prize;

    /// <summary>The title of the achievement that pays the prize.</summary>
    public required Label goal;

    static UIMinigameManager? Frame => UIMinigameManager.Instance;

    public void BackHome()
    {
        SoundManager.Instance.PlaySFX("Click");
        Owner.ActiveSelf = false;
        Pimbrel.GameManager.Instance?.exit();
    }

    public void NextLevel()
    {
        SoundManager.Instance.PlaySFX("Click");
        Frame?.ShowAdsNative();
        if (Scenes.Find<IPuzzleGame>() is not { } game) return;

        var showsAd = ConfigMiniGame.Instance is { } config && config.ISShowNextLevel();
        if (showsAd) AdsHelperWrapper.ShowFull("Win_Mini_Game " + game.GetLevelID(), 0, game.NextLevel, -1);
        else game.NextLevel();
        Owner.ActiveSelf = false;
    }

    protected override void OnStart()
    {
        nextLevelBtn.Clicked = NextLevel;
        HomeBtn.Clicked = BackHome;
    }

    protected override void OnEnable()
    {
        SoundManager.Instance.PlaySFX("LevelComplete");
        var game = Scenes.Find<IPuzzleGame>();
        var wins = game?.WinStreak ?? 0;
        var achievement = game?.Achievement is { } type ? HubBalance.Current.achievements.Find(type) : null;
        var next = achievement?.NextAfter(game!.PreviousBestStreak);

        streak.ActiveSelf = wins > 1 || next != null;
        streak.Get("Number").Get<Label>().Text = next != null ? $"{wins}/{next.valueCheck}" : $"×{wins}";
        prize.Owner.ActiveSelf = next != null;
        goal.Owner.ActiveSelf = next != null;
        if (next != null)
        {
            prize.Sprite = Assets.Sprite(next.res.type == ERes.Star ? "art/ui/icon-star" : "art/ui/icon-ticket");
            goal.SetTextByKey(achievement!.titleMission);
        }

        streak.LocalScale = Vector2.Zero;
        streak.ScaleTo(1, 0.4f).Delay(0.35f).Ease(Ease.OutBack).Unscaled();
    }

    protected override void OnDisable()
    {
        if (Frame is { } frame) frame.checkShowPopup = true;
    }
}
