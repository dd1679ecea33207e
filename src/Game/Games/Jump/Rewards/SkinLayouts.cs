using Games;

namespace PimbrelJump;

/// <summary>Layout of the popups for a costume found in a run: the offer, and the celebration once it is won.</summary>
static class SkinLayouts
{
    public static RewardSkin Build(SceneObject layer)
    {
        var won = BuildWonPopup(layer);
        var popup = layer.Ui("SkinOffer");
        popup.ActiveSelf = false;
        var window = popup.Window("jump_skin_offer", 900, 1240, frame: "popup-3", ribbon: "ribbon-grape").DelayTaps();
        var hero = AddHero(window, "wave");
        var claim = window.ClickButton("ClaimSkin", 0, -300, 620, 170, "leaf", "claim", "icon-video");
        var thanks = window.TextButton("NoThanks", -460, "no_thanks").UseForBackKey();
        return window.Add(new RewardSkin { btnClaim = claim, btnNoThank = thanks, hero = hero, uIGetSkin = won });
    }

    static UIGetSkin BuildWonPopup(SceneObject layer)
    {
        var popup = layer.Ui("SkinWon");
        popup.ActiveSelf = false;
        var window = popup.Window("jump_skin_won", 900, 1240, frame: "popup-3", ribbon: "ribbon-tangerine");
        var hero = AddHero(window, "happy");
        var name = window.Ui("SkinName", 0, -205, 700, 110).Text("", 76, Color.White, outline: 10).Get<Label>();
        var use = window.ClickButton("Use", 0, -350, 520, 150, "lemon", "use");
        var continueButton = window.TextButton("TapToContinue", -490, "continue").UseForBackKey();
        return window.Add(new UIGetSkin { _nameSkin = name, btnUse = use, btnTapToContinue = continueButton, hero = hero });
    }

    static RigRenderer AddHero(SceneObject window, string animation)
    {
        window.Rays(0, 130, 860);
        window.Ui("Glow", 0, 130, 660, 660).Picture("art/ui/fx-glow");
        return window.Ui("Hero", 0, 130, 500, 522).Figure("art/hero/hero", animation).Get<RigRenderer>();
    }
}
