namespace Pimbrel;

using PimbrelMain;

// From one chapter to the next, and back to those that are finished.
public sealed partial class BuildManager
{
    public const float SecondsBetweenScenes = 0.6f;

    /// <summary>The earlier chapter on show.</summary>
    public int oldChapterCurView;

    /// <summary>Enters the next chapter.</summary>
    public void ChangeChapter()
    {
        if (!isNextChapter) return;
        SoundManager.Instance.PlaySFX("SFX_StarCompeleted");
        var finished = animChapter.Owner;
        Prefs.Together(() =>
        {
            GetCurrentChapter().isUnlocked = true;
            follow.chapter = SafeZoneChapter + 1;
            DataManager.ISGIFT = false;
            Settle();
        });
        foreach (var card in buttonSpawn.Children) card.Destroy();
        uIBuilds.Clear();
        ShowCaptions();
        ShowProgress();
        LoadChapter();
        animChapter.Appear(SecondsBetweenScenes).OnDone(finished.Destroy);
    }

    /// <summary>Puts a finished chapter back on show.</summary>
    public void LoadChapterSeenFromStory(int index)
    {
        // The story's own tab hides the scenes.
        chapterSpawn.ActiveSelf = true;
        if (isViewOldChapter) animChapter.Owner.Destroy();
        else animChapter.Owner.ActiveSelf = false;
        (oldChapterCurView, isViewOldChapter) = (index, true);
        animChapter = Templates.Create(follow.listChapter.chapter[index].chapterPrefab, chapterSpawn)!.Get<ChapterScene>()!;
        RePresentAnim();
        UIManager.Instance!.TurnOffUI(false);
    }

    /// <summary>Brings the present chapter back.</summary>
    public void BackToCurChapter()
    {
        if (!isViewOldChapter) return;
        isViewOldChapter = false;
        animChapter.Owner.Destroy();
        var current = chapterSpawn.Find(GetCurrentChapter().chapterName)!;
        current.ActiveSelf = true;
        animChapter = current.Get<ChapterScene>()!;
        UIManager.Instance!.TurnOffUI(true);
        UIManager.Instance.SwitchPopup(UIManager.StoryTab, true);
    }

    /// <summary>Presents the earlier chapter on show once more.</summary>
    public void RePresentAnim()
    {
        if (isViewOldChapter) animChapter.Present(follow.listChapter.chapter[oldChapterCurView].dataChapter.PimbAnim[^1]);
    }
}
