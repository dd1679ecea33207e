using duzero.sdk;

namespace PimbrelJump;

/// <summary>The offer to go on: the crying hero in a ring that runs out, and two ways back.</summary>
static class ReviveScreen
{
    const float RingSize = 430;

    public static void Build(SceneObject layer, GameManager game)
    {
        game.RevivePopUp = layer.UiFill("Revive");
        var panel = game.RevivePopUp.Ui("Offer");
        var window = panel.Window("jump_revive", 880, 1090, static () => { }, "popup-4");
        panel.AddPanelAd(window, "rect_revive", E_PlacementNative.nt_other1);
        window.Ui("Glow", 0, 215, 620, 620).Picture("art/ui/fx-glow");
        window.Ui("Track", 0, 215, RingSize, RingSize).Picture("art/ui/fx-ring", Color.Hex("#F0D9B0"));
        var ring = window.Ui("Ring", 0, 215, RingSize, RingSize).Picture("art/ui/fx-ring", Color.Hex("#FF5C7A")).Get<Image>()!;
        ring.Fill = FillWay.Clockwise;
        window.Ui("Hero", 0, 220, 270, 282).Figure("art/hero/hero", "sad");
        var number = window.Ui("Number", 150, 70, 128, 128).Picture("art/ui/round-strawberry")
            .UiFill("Value", new Border(10, 18, 10, 6)).Text("5", 66, Color.White, outline: 8).Get<Label>()!;
        window.Ui("Words", 0, -72, 720, 110).Words("jump_revive_text", 42, wrap: true, bold: false);

        var ad = window.ClickButton("ReviveAd", 0, -222, 640, 160, "leaf", "jump_revive_ad", "icon-video");
        var ticket = window.ClickButton("ReviveTicket", 0, -402, 640, 160, "tangerine", "jump_revive_ticket", "icon-ticket");
        game._heartAdsFill = panel.Add<HeartAdsFill>(o =>
        {
            (o.fillImage, o.number, o.revivePanel, o._gamePanel) = (ring, number, panel, game.RevivePopUp);
            (o.closeBtn, o.ticketBtn, o.btnRevive) = (window.CloseButton(), ticket, ad);
        });
        game.RevivePopUp.ActiveSelf = false;
    }
}
