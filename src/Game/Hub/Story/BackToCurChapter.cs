namespace Pimbrel;

/// <summary>The buttons over an earlier chapter that is being viewed: back to the current one, or watch the presentation again.</summary>
public sealed class BackToCurChapter : Component
{
    public required Button returnBtn, representBtn;
    public required Label chapterName;

    protected override void OnCreate()
    {
        returnBtn.Clicked += ReturnToCurChapter;
        representBtn.Clicked += ReturnPresentChapter;
    }

    protected override void OnEnable()
    {
        var builder = BuildManager.Instance!;
        chapterName.SetTextByKey(builder.follow.listChapter.chapter[builder.oldChapterCurView].storyState.nameChapter);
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
