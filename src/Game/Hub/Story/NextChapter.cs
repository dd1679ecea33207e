using System.Collections;

namespace Pimbrel;

using PimbrelMain;

/// <summary>Leads from a finished chapter into the next: the finished scene is shown off before it is left.</summary>
public sealed class NextChapter : Component
{
    const float SecondsForPopup = 0.25f, SecondsOfPresentation = 4;

    public Button nextChapter = null!;
    public Label textChapter = null!, nameChapter = null!;
    public Image chapterImage = null!;

    /// <summary>A transition is running: the popup can't be closed, nor the chapter be left twice.</summary>
    public bool isActor;

    /// <summary>Begins the way into the next chapter.</summary>
    public void Present()
    {
        SoundManager.Instance.PlaySFX("Click");
        if (isActor || !BuildManager.Instance!.isNextChapter) return;
        isActor = true;
        // Not on the popup, which is hidden meanwhile.
        BuildManager.Instance.Run(ChapterTransition());
    }

    protected override void OnEnable()
    {
        var builder = BuildManager.Instance!;
        var next = builder.SafeZoneChapter + 1;
        if (next >= builder.follow.listChapter.chapter.Count) return;
        var story = builder.follow.listChapter.chapter[next].storyState;
        chapterImage.Sprite = story.icon;
        textChapter.Say("chapter_x", next + 1);
        nameChapter.Say(story.nameChapter);
        nextChapter.Clicked = Present;
    }

    protected override void OnDisable() => nextChapter.Clicked = null;

    IEnumerator ChapterTransition()
    {
        UIManager.Instance!.HoldTaps();
        UIManager.Instance._nextScrolView.ClosePopup();
        yield return Wait.Seconds(SecondsForPopup);
        yield return FirstAction();
        yield return SecondAction();
        yield return ThirdAction();
    }

    /// <summary>Clears the view on the scene.</summary>
    static IEnumerator FirstAction()
    {
        UIManager.Instance!.ChangerDisCanvas(UIManager.BehindScene);
        yield return Wait.Seconds(SecondsForPopup);
    }

    /// <summary>Shows the finished scene off.</summary>
    static IEnumerator SecondAction()
    {
        var builder = BuildManager.Instance!;
        builder.animChapter.Present(builder.GetCurrentChapter().dataChapter.PimbAnim[^1]);
        yield return Wait.Seconds(SecondsOfPresentation);
    }

    /// <summary>Enters the next chapter.</summary>
    IEnumerator ThirdAction()
    {
        BuildManager.Instance!.ChangeChapter();
        UIManager.Instance!.ChangerDisCanvas(UIManager.BeforeScene);
        yield return Wait.Seconds(BuildManager.SecondsBetweenScenes);
        isActor = false;
    }
}
