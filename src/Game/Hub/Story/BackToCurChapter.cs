namespace Pimbrel;

/// <summary>The buttons over an earlier chapter on show: back to the present one, and the presentation once more.</summary>
public sealed class BackToCurChapter : Component
{
    public Button returnBtn = null!, representBtn = null!;
    public Label chapterName = null!;

    protected override void OnCreate()
    {
        returnBtn.Clicked += ReturnToCurChapter;
        representBtn.Clicked += ReturnPresentChapter;
    }

    protected override void OnEnable()
    {
        var builder = BuildManager.Instance!;
        chapterName.Say(builder.follow.listChapter.chapter[builder.oldChapterCurView].storyState.nameChapter);
    }

    public void ReturnToCurChapter()
    {
        BuildManager.Instance!.BackToCurChapter();
        Owner.ActiveSelf = false;
    }

    public void ReturnPresentChapter()
    {
        SoundManager.Instance.PlaySFX("Click");
        BuildManager.Instance!.RePresentAnim();
    }
}
