namespace Hub;

/// <summary>Layout of the popup that unlocks a game.</summary>
public static class UnlockLayout
{
    public static UnlockMinigamePopup Build(SceneObject popups)
    {
        var window = popups.HubPopup("UnlockGame", "unlock", 880, 1150, null, "popup-3", "ribbon-grape");
        window.Rays(0, 190, 560);
        var icon = window.Ui("Icon", 0, 190, 290, 290);
        icon.Add(new Image { TakesPointers = false });
        var name = window.Ui("Name", 0, -10, 700, 84).Text("", 58);
        var text = window.Ui("Words", 0, -112, 700, 110).Text("", 40, wrap: true, bold: false);

        var choice = window.Ui("Choice", 0, -290, 780, 170);
        var stars = choice.Ui("Unlock", -190, 0, 350, 146).Picture("art/ui/button-leaf").OnTap(null);
        stars.Icon("art/ui/icon-star", 88, -66, 5);
        var price = stars.UiFill("Price", new Border(126, 18, 30, 10)).Text("", 60, Color.White, outline: 9);
        var video = choice.TextButton("Video", 190, 0, 350, 146, "tangerine", "free", "icon-video");
        var decline = window.Ui("No", 0, -455, 380, 112).Picture("art/ui/button-cream").OnTap(null);
        decline.UiFill("Text", new Border(26, 14, 26, 8)).TextByKey("no_thanks", 44);
        var cancel = window.TextButton("Back", 0, -290, 380, 146, "sky", "ok");

        var flight = StarFlight(window, icon);
        var popup = window.Parent!.Add(new UnlockMinigamePopup
        {
            iconMinigame = icon.Get<Image>(),
            unlockImage = stars.Get<Image>(),
            spriteUnlockBtn = [Assets.Sprite("art/ui/button-leaf"), Assets.Sprite("art/ui/button-fog")],
            minigameName = name.Get<Label>(),
            subTitle = text.Get<Label>(),
            minigameStarToUnlock = price.Get<Label>(),
            starFx = flight,
            UnlockBtnHolder = choice,
            UnlockBtn = stars.Get<Button>(),
            watchAdsBtn = video.Get<Button>(),
            NoThankBtn = decline.Get<Button>(),
            CancelBtn = cancel.Get<Button>(),
        });
        window.Get("Close").Get<Button>().Clicked = popup.Refuse;
        return popup;
    }

    /// <summary>Adds the stars that fly to the game's icon; called last, so that they are drawn above everything.</summary>
    static StarFX StarFlight(SceneObject window, SceneObject target)
    {
        var layer = window.UiFill(nameof(StarFX));
        var star = layer.Ui("Star", width: 92, height: 92).Picture("art/ui/icon-star");
        star.ActiveSelf = false;
        return layer.Add(new StarFX
        {
            icons = [Assets.Sprite("art/ui/icon-star")],
            endPos = [target],
            objButton = target,
            template = star,
        });
    }
}
