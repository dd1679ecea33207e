using System.Collections;
using Hub;

namespace Pimbrel;

using PimbrelMain;

/// <summary>The popup that leads to the next chapter, after the finished scene has been presented again.</summary>
public sealed class NextChapter : Component
{
    const float SecondsForPopup = 0.25f, SecondsOfPresentation = 4;

    public required Button nextChapter;
    public required Label textChapter, nameChapter;
    public required Image chapterImage;

    /// <summary>
    /// Whether the transition is running, during which the popup can't be closed and the transition can't be started again.
    /// </summary>
    public bool isActor;

    /// <summary>Starts the transition to the next chapter.</summary>
    public void Present()
    {
        SoundManager.Instance.PlaySFX("Click");
        if (isActor || !BuildManager.Instance!.isNextChapter) return;
        isActor = true;
        // Not on the popup: its routines would end when it is hidden.
        BuildManager.Instance.Run(ChapterTransition());
    }

    protected override void OnEnable()
    {
        var builder = BuildManager.Instance!;
        var next = builder.SafeZoneChapter + 1;
        if (next >= builder.follow.listChapter.chapter.Count) return;
        var story = builder.follow.listChapter.chapter[next].storyState;
        chapterImage.Sprite = story.icon;
        textChapter.SetTextByKey("chapter_x", next + 1);
        nameChapter.SetTextByKey(story.nameChapter);
        nextChapter.Clicked = Present;
    }

    protected override void OnDisable() => nextChapter.Clicked = null;

    IEnumerator ChapterTransition()
    {
        UIManager.Instance!.IgnoreTaps();
        UIManager.Instance._nextScrolView.ClosePopup();
        yield return Wait.Seconds(SecondsForPopup);
        yield return FirstAction();
        yield return SecondAction();
        yield return ThirdAction();
    }

    /// <summary>Fades out the hub to reveal the scene.</summary>
    static IEnumerator FirstAction()
    {
        UIManager.Instance!.ChangerDisCanvas(UIManager.BehindScene);
        yield return Wait.Seconds(SecondsForPopup);
    }

    /// <summary>Presents the finished scene.</summary>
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
        UIManager.Instance!.ChangerDisCanvas(UIManager.InFrontOfScene);
        yield return Wait.Seconds(BuildManager.SecondsBetweenScenes);
        isActor = false;
    }
}
