using System.Globalization;
using Hub;
using Pimbrel;

namespace PimbrelMain;

/// <summary>A game in the games tab.</summary>
public sealed class MinigameBtn : Component
{
    public required Label nameMinigame, textProgress, requireStarText;
    public required Image icon;

    /// <summary>Overlay of a locked game.</summary>
    public required Group lockObj;
    public required Button myButton;
    public required Slider fillBarProgress;

    /// <summary>Overlay that greys out a locked game, but only slightly once the player has enough stars for it.</summary>
    public required Image dimOverlay;
    public required SceneObject imageHot, soon;

    public int minigameIndex { get; private set; }
    public int starToUnlock { get; private set; }

    /// <summary>Whether the game exists; otherwise its card only announces it.</summary>
    public bool IsReleased { get; private set; }

    /// <summary>Whether the game exists and isn't hidden by the remote settings.</summary>
    public bool IsOffered => IsReleased && Owner.ActiveSelf;

    public void Setup(MinigameState _minigameState, int _minigame, int _starToUnlock, bool _isUnlocked)
    {
        minigameIndex = _minigame;
        starToUnlock = _starToUnlock;
        IsReleased = GameTable.AtEntry(_minigame).IsReleased;
        nameMinigame.SetTextByKey(_minigameState.nameMinigame);
        icon.Sprite = _minigameState.icon;
        icon.Tint = Color.White.WithAlpha(IsReleased ? 1 : 0.45f);
        soon.ActiveSelf = !IsReleased;
        UnlockMinigame(_isUnlocked);
    }

    /// <summary>Starts the game, or offers to unlock it.</summary>
    public void OnClickToPlay()
    {
        var games = MinigamesUI.Instance!;
        if (!IsReleased)
        {
            icon.Owner.Refuse();
        }
        else if (!games.CheckMiniGameLocked(minigameIndex))
        {
            games.OnClickPlayGame(minigameIndex, isLoading: true);
        }
        else
        {
            SoundManager.Instance.PlaySFX("Click");
            games.popupMinigameUnlock.OpenPopup(this);
            HubAds.PreloadEndScreens();
        }
    }

    /// <summary>Shows how many of the required stars the player has.</summary>
    public void SetStarActive(int count)
    {
        requireStarText.SetValue(starToUnlock);
        fillBarProgress.Value = (float)count / starToUnlock;
        textProgress.SetValue(string.Create(CultureInfo.InvariantCulture, $"{count}/{starToUnlock}"));
        dimOverlay.Tint = Color.White.WithAlpha(count < starToUnlock ? 0.72f : 0.2f);
    }

    public void UnlockMinigame(bool isUnlock)
    {
        Tweens.Kill(this);
        lockObj.Alpha = 1;
        lockObj.Owner.ActiveSelf = !isUnlock && IsReleased;
    }

    /// <summary>Fades out the lock.</summary>
    public void UnLock()
    {
        Tweening.Value(1, 0, 0.5f, alpha => lockObj.Alpha = alpha, lockObj).Delay(0.5f).Unscaled().Id(this)
            .OnDone(() => UnlockMinigame(true));
    }

    protected override void OnStart() => myButton.Clicked = OnClickToPlay;
}
