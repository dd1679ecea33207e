using duzero.sdk;

namespace Startup;

/// <summary>The please-wait cover, shown over everything while an ad or a purchase starts.</summary>
static class WaitCover
{
    public static SceneObject Build(SceneObject parent)
    {
        var cover = parent.UiFill("PopupShowFirstAds");
        cover.ActiveSelf = false;
        var backdrop = cover.UiFill("Ground", ScreenPieces.FullWindow);
        backdrop.Add(new Image { Tint = Palette.Plum with { A = 0.88f } });
        // The text is set when it is first shown, because the player's language isn't known yet.
        cover.Ui("Words", 0, -190, 700, 80).Text("", 52, Color.White, outline: 8).Add(new TextMutil { key = "loading" });
        var hero = cover.Ui("Hero", 0, 20, 300, 314).Figure("art/hero/hero", "jump_1");
        hero.Get<RigRenderer>().Unscaled = true;
        // A popup without back-key buttons, so that the back key does nothing while it is shown.
        cover.Add(new PopupRoot { Ground = backdrop, Window = hero });
        return cover;
    }
}
