using System.Collections;
using duzero.sdk;

namespace Pimbrel;

using PimbrelMain;

// From the tap on a task's card to the new thing in the scene.
public sealed partial class BuildManager
{
    const float SecondsForPopup = 0.25f, SecondsOfWork = 1, SecondsToAdmire = 1.5f, SecondsOfMark = 0.35f, SecondsForCard = 0.1f;

    static UIManager Hub => UIManager.Instance!;

    /// <summary>Pays for a task and marks it built in one step; what the player sees follows.</summary>
    public void Build(UIBuildButton button, TaskChapter task)
    {
        isBuilding = true;
        var hammers = task.type == TaskChapter.TaskType.Heart ? task.price : 0;
        Prefs.Together(() =>
        {
            Manager.Instance.Add(HubCurrency.Hammer, -hammers);
            task.isUnlocked = true;
            Settle();
        });
        uIBuilds.Remove(button);
        FIRhelper.logEvent($"build_chapter{GetCurrentChapterIndex()}_{task.taskName}");
        HearTicker.Instance?.ChangeValue();
        Run(Show(button, task, hammers));
    }

    IEnumerator Show(UIBuildButton button, TaskChapter task, int hammers)
    {
        Hub.HoldTaps();
        Hub._buildScrolView.ClosePopup();
        animChapter.PlayHero("build");
        yield return Wait.Seconds(SecondsForPopup);
        if (hammers > 0) yield return FlyHammers(task, hammers);

        Hub.ChangerDisCanvas(UIManager.BehindScene);
        yield return Wait.Seconds(SecondsOfWork);
        task.animName.ForEach(animChapter.Build);
        SoundManager.Instance.PlaySFX("BuildItem");
        animChapter.PlayHero("happy");
        yield return Wait.Seconds(button.waitTime > 0 ? button.waitTime : SecondsToAdmire);

        animChapter.PlayHero(GetCurrentChapter().dataChapter.PimbAnim[^1]);
        Hub.ChangerDisCanvas(UIManager.BeforeScene);
        button.ShowDone();
        Hub._buildScrolView.OpenPopup();
        yield return Wait.Seconds(SecondsForPopup);
        if (follow.task < GetCurrentChapter().dataChapter.listTasks.Count)
        {
            yield return Wait.Seconds(SecondsOfMark);
            button.Owner.ScaleTo(0, SecondsForCard).Ease(Ease.InBack);
            yield return Wait.Seconds(SecondsForCard);
            button.Owner.Destroy();
        }
        CheckChapter();
        isBuilding = false;
        HomeUI.Instance!.HandleChapterNotify();
    }

    IEnumerator FlyHammers(TaskChapter task, int count)
    {
        var hasLanded = UnCoinFx.Instance == null;
        site.LocalPosition = animChapter.PlaceOf(task.animName[0]);
        UnCoinFx.Instance?.PlayFx(() => hasLanded = true, (int)HubCurrency.Hammer, null, HearTicker.Instance?.heardTransform, site, count);
        yield return Wait.Until(() => hasLanded);
    }

    /// <summary>Shows what a built task changed: the progress, the next tasks, or the gift of a finished chapter.</summary>
    public void CheckChapter()
    {
        GetChapterCurrentDetal(out var built, out var all);
        var bar = Run(SmoothSlider(Share(built, all)));
        if (uIBuilds.Count > 0)
        {
            BuildScreen.FitTo(buttonSpawn.Parent!, uIBuilds.Count);
            return;
        }
        LoadChapter();
        if (built == all) Run(OfferGiftAfter(bar));
    }

    IEnumerator OfferGiftAfter(Routine bar)
    {
        yield return bar;
        OfferGift();
    }
}
