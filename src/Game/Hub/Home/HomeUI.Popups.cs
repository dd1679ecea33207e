namespace PimbrelMain;

using Pimbrel;

// Opening and closing the popups of the home tab.
public sealed partial class HomeUI
{
    /// <summary>Duration of a popup's opening animation, and of its closing animation, in seconds.</summary>
    public float TimeUpDown = 0.25f;

    public void DailyOpen()
    {
        Click();
        OpenPopupDaily();
    }

    public void OpenPopupDaily() => uIManager.OpenDailyPopup(TimeUpDown);

    public void exitDaily()
    {
        if (UIDaily.IsClaim) return;
        Click();
        uIManager.listenDaily.Owner.ClosePopup(HandleTutorial);
        exitDailyTutorial?.Invoke();
    }

    public void SettingOpen()
    {
        Click();
        uIManager.Setting.OpenPopup();
    }

    public void exitSetting()
    {
        Click();
        uIManager.Setting.ClosePopup();
    }

    /// <summary>Opens the next step of the story: a gift, the tasks, the next chapter, or the announcement of more to come.</summary>
    public void buildChapter()
    {
        Click();
        var builder = BuildManager.Instance!;
        if (builder.OfferGift()) return;
        if (GameManager.Instance!.followChapter.isComingSoon) uIManager._comingSoonView.OpenPopup();
        else if (builder.isNextChapter) uIManager._nextScrolView.OpenPopup();
        else
        {
            uIManager._buildScrolView.OpenPopup();
            builder.ShowBuildingPopup();
        }
    }

    public void exitbuildChapter()
    {
        if (!BuildManager.Instance!.isBuilding) CloseBuilding(HandleTutorial);
    }

    /// <summary>Closes the build popup without a hint afterwards, because the chapter's gift comes next.</summary>
    public void exitbuildChapterBuyClam()
    {
        if (!BuildManager.Instance!.isBuilding) CloseBuilding(null);
    }

    public void exitnextChapter()
    {
        if (uIManager._NextChapter.isActor) return;
        Click();
        uIManager._nextScrolView.ClosePopup();
    }

    public void exitcomingSoon()
    {
        Click();
        uIManager._comingSoonView.ClosePopup();
    }

    public void OpenTimeReward()
    {
        Click();
        uIManager.OnpenTimeReward(TimeUpDown);
    }

    public void ArchievementOpen()
    {
        Click();
        uIManager.ArchievementPopup.Show();
    }

    public void SkinOpen()
    {
        Click();
        uIManager.ShopSkin.Owner.OpenPopup();
    }

    public void BuyNoAds() => NoAds.Buy("menu", noadsBtn.Owner);

    void CloseBuilding(Action? closed)
    {
        Click();
        uIManager._buildScrolView.ClosePopup(closed);
        exitBuildChapter?.Invoke();
    }

    void AvatarOpen()
    {
        Click();
        uIManager.avatarPopup.Owner.OpenPopup();
    }

    static void Click() => SoundManager.Instance.PlaySFX("Click");
}
