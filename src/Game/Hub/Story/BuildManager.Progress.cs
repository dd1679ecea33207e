using System.Collections;

namespace Pimbrel;

using PimbrelMain;

// The chapter's progress, in the build popup and on the home tab.
public sealed partial class BuildManager
{
    const float SecondsForBar = 0.5f;

    public Slider inchapterSlider = null!;
    public Label inChapterText = null!, outChapterText = null!, inTaskText = null!;

    /// <summary>Shows what a built task changed: the progress, the next tasks, or the gift of a finished chapter.</summary>
    public void CheckChapter()
    {
        GetChapterCurrentDetal(out var built, out var total);
        var bar = Run(SmoothSlider(Fraction(built, total)));
        if (uIBuilds.Count > 0)
        {
            BuildScreen.FitTo(buttonSpawn.Parent!, uIBuilds.Count);
            return;
        }
        LoadChapter();
        foreach (var card in uIBuilds.Keys) BuildScreen.ScaleIn(card.Owner);
        if (built == total) Run(OfferGiftAfter(bar));
    }

    IEnumerator OfferGiftAfter(Routine bar)
    {
        yield return bar;
        OfferGift();
    }

    /// <summary>Moves the popup's bar, then refreshes every display.</summary>
    public IEnumerator SmoothSlider(float target)
    {
        var start = inchapterSlider.Value;
        for (var elapsed = 0f; elapsed < SecondsForBar; elapsed += Time.Delta)
        {
            inchapterSlider.Value = start + (target - start) * Math.Clamp(elapsed / SecondsForBar, 0, 1);
            yield return Wait.Frame;
        }
        ShowProgress();
    }

    void ShowProgress()
    {
        GetChapterCurrentDetal(out var built, out var total);
        var progress = Fraction(built, total);
        HomeUI.Instance?.EditFillChapter(progress, built, total);
        inTaskText.Text = $"{built}/{total}";
        inchapterSlider.Value = progress;
    }

    void ShowCaptions()
    {
        inChapterText.SetTextByKey("chapter_x", GetCurrentChapterIndex());
        outChapterText.SetTextByKey("chapter_short_x", GetCurrentChapterIndex());
        HomeUI.Instance!.chapBtn.Owner.Find("View/Picture")!.Get<Image>().Sprite = GetCurrentChapter().storyState.icon;
    }

    static float Fraction(int built, int total) => total == 0 ? 0 : built / (float)total;
}
