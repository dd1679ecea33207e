namespace Pimbrel;

using PimbrelMain;

// Moving on to the next chapter, and viewing finished ones.
public sealed partial class BuildManager
{
    public const float SecondsBetweenScenes = 0.6f;

    /// <summary>Index of the earlier chapter being viewed.</summary>
    public int oldChapterCurView;

    /// <summary>Enters the next chapter.</summary>
    public void ChangeChapter()
    {
        if (!isNextChapter) return;
        SoundManager.Instance.PlaySFX("SFX_StarCompeleted");
        var finished = animChapter.Owner;
        Prefs.Atomically(() =>
        {
            GetCurrentChapter().isUnlocked = true;
            follow.chapter = SafeZoneChapter + 1;
            DataManager.ISGIFT = false;
            UpdateStoryProgress();
        });
        foreach (var card in buttonSpawn.Children) card.Destroy();
        uIBuilds.Clear();
        ShowCaptions();
        ShowProgress();
        LoadChapter();
        animChapter.Appear(SecondsBetweenScenes).OnDone(finished.Destroy);
    }

    /// <summary>Shows a finished chapter again.</summary>
    public void LoadChapterSeenFromStory(int index)
    {
        // The scenes are hidden while the story tab is open.
        chapterSpawn.ActiveSelf = true;
        if (isViewOldChapter) animChapter.Owner.Destroy();
        else animChapter.Owner.ActiveSelf = false;
        oldChapterCurView = index;
        isViewOldChapter = true;
        animChapter = Templates.Create(follow.listChapter.chapter[index].chapterPrefab, chapterSpawn)!.Get<ChapterScene>();
        RePresentAnim();
        UIManager.Instance!.TurnOffUI(false);
    }

    public void BackToCurChapter()
    {
        if (!isViewOldChapter) return;
        isViewOldChapter = false;
        animChapter.Owner.Destroy();
        var current = chapterSpawn.Find(GetCurrentChapter().chapterName)!;
        current.ActiveSelf = true;
        animChapter = current.Get<ChapterScene>();
        UIManager.Instance!.TurnOffUI(true);
        UIManager.Instance.SwitchPopup(UIManager.StoryTab, true);
    }

    /// <summary>Replays the presentation of the earlier chapter being viewed.</summary>
    public void RePresentAnim()
    {
        if (isViewOldChapter) animChapter.Present(follow.listChapter.chapter[oldChapterCurView].dataChapter.PimbAnim[^1]);
    }
}
