/// <summary>Layout of the popup that opens a locked game.</summary>
public static class UnlockScreen
{
    static readonly Color cream = Color.Hex("#FFF3DC");

    public static UnlockMinigamePopup Build(SceneObject popups)
    {
        UnlockMinigamePopup popup = null!;
        var window = popups.HubPopup("UnlockGame", "unlock", 880, 1150, () => popup.Refuse(), "popup-3", "ribbon-grape");
        var purse = window.Ui("Stars", -250, 410, 220, 76).Picture("art/ui/counter");
        purse.Icon("art/ui/icon-star", 92, -92, 2);
        var balance = purse.UiFill("Count", new Border(64, 8, 20, 8)).Text("", 42, cream);

        window.Ui("Rays", 0, 190, 560, 560).Picture("art/ui/fx-rays", Color.White.WithAlpha(0.8f))
            .Add<UIDOFX>(fx => (fx.typeUi, fx.typeDo) = (UIType.Image, DOType.Rotate));
        var icon = window.Ui("Icon", 0, 190, 290, 290);
        icon.Add<Image>(i => i.TakesPointers = false);
        var name = window.Ui("Name", 0, -10, 700, 84).Text("", 58);
        var words = window.Ui("Words", 0, -112, 700, 110).Text("", 40, wrap: true, bold: false);

        var choice = window.Ui("Choice", 0, -290, 780, 170);
        var stars = choice.Ui("Unlock", -190, 0, 350, 146).Picture("art/ui/button-leaf").OnTap(null);
        stars.Icon("art/ui/icon-star", 88, -66, 5);
        var price = stars.UiFill("Price", new Border(126, 18, 30, 10)).Text("", 60, Color.White, outline: 9);
        var video = choice.Ui("Video", 190, 0, 350, 146).Picture("art/ui/button-tangerine").OnTap(null);
        video.Icon("art/ui/icon-video", 72, -86, 5);
        video.UiFill("Text", new Border(120, 18, 30, 10)).Words("free", 54, Color.White, outline: 9);
        var no = window.Ui("No", 0, -455, 380, 112).Picture("art/ui/button-cream").OnTap(null);
        no.UiFill("Text", new Border(26, 14, 26, 8)).Words("no_thanks", 44);
        var back = choice.Parent!.Ui("Back", 0, -290, 380, 146).Picture("art/ui/button-sky").OnTap(null);
        back.UiFill("Text", new Border(26, 14, 26, 8)).Words("ok", 54, Color.White, outline: 9);

        var flight = AchievementsScreen.AddStarFx(window, icon);
        return popup = window.Parent!.Add<UnlockMinigamePopup>(p =>
        {
            (p.iconMinigame, p.unlockImage) = (icon.Get<Image>()!, stars.Get<Image>()!);
            (p.minigameName, p.subTitle, p.minigameStarToUnlock, p.starValueText) = (name.Get<Label>()!, words.Get<Label>()!, price.Get<Label>()!, balance.Get<Label>()!);
            (p.starFx, p.StartRect, p.UnlockBtnHolder) = (flight, purse, choice);
            (p.UnlockBtn, p.watchAdsBtn, p.NoThankBtn, p.CancelBtn) = (stars.Get<Button>()!, video.Get<Button>()!, no.Get<Button>()!, back.Get<Button>()!);
        });
    }
}
