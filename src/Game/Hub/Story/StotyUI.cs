namespace PimbrelMain;

using Pimbrel;

/// <summary>The tab with all chapters.</summary>
public sealed class StotyUI : BaseUI
{
    public required SceneObject content;

    /// <summary>The template of a row.</summary>
    public required StoryBtn storyBtn;
    public required DataListChapter chapters;
    public List<StoryBtn> listStoryBtns = [];

    /// <summary>Whether the rows have been created.</summary>
    public bool isStart;

    /// <summary>Refreshes every row.</summary>
    public void UnlockChapter()
    {
        for (var i = 0; i < listStoryBtns.Count; i++)
        {
            var chapter = chapters.chapter[i];
            listStoryBtns[i].CheckUnlock(chapter.isUnlocked, chapter.dataChapter.BuiltCount);
        }
    }

    protected override void OnEnable()
    {
        if (isStart) UnlockChapter();
    }

    protected override void OnStart()
    {
        listStoryBtns.Clear();
        for (var i = 0; i < chapters.chapter.Count; i++)
        {
            var chapter = chapters.chapter[i];
            var row = storyBtn.Owner.Clone(content).Get<StoryBtn>();
            row.Owner.ActiveSelf = true;
            row.Setup(chapter.chapterName, i, chapter.storyState, chapter.dataChapter.TaskCount);
            listStoryBtns.Add(row);
        }
        UnlockChapter();
        isStart = true;
    }
}
