using Ads;
using duzero.sdk;
using Games;
using Hub;

namespace PimbrelJump;

/// <summary>Layout of the revive offer: the sad hero in a countdown ring, two ways to revive, and a button for another run.</summary>
static class ReviveLayout
{
    const float RingSize = 224;

    public static HeartAdsFill Build(SceneObject layer)
    {
        var popup = layer.UiFill("Revive");
        popup.ActiveSelf = false;
        var panel = popup.Ui("Offer");
        var window = panel.Window("jump_revive", 880, 1090, static () => { }, "popup-4").DelayTaps();
        panel.AddPanelAd(window, "rect_revive", E_PlacementNative.nt_other1);
        var result = window.Result(panel, 318);
        window.Ui("Track", 0, 116, RingSize, RingSize).Picture("art/ui/fx-ring", Color.Hex("#F0D9B0"));
        var ring = window.Ui("Ring", 0, 116, RingSize, RingSize).Picture("art/ui/fx-ring", Palette.Strawberry).Get<Image>();
        ring.Fill = FillMode.Clockwise;
        window.Ui("Hero", 0, 120, 144, 150).Hero("sad");
        var number = window.Ui("Number", 88, 42, 90, 90).Picture("art/ui/round-strawberry")
            .UiFill("Value", new Border(8, 14, 8, 5)).Text("5", 50, Color.White, outline: 7).Get<Label>();
        window.Ui("Words", 0, -38, 760, 60).TextByKey("jump_revive_text", 40, bold: false);

        var buttons = window.Ui("Ways", 0, -282, 640, 372).Column(12, new Vector2(0.5f));
        var ad = buttons.ClickButton("ReviveAd", 0, 0, 640, 116, "leaf", "jump_revive_ad", "icon-video");
        var ticket = buttons.ClickButton("ReviveTicket", 0, 0, 640, 116, "sky", "jump_revive_ticket", "icon-ticket");
        var again = buttons.AgainButton(0, 0, 560, 116);
        return panel.Add(new HeartAdsFill
        {
            fillImage = ring,
            number = number,
            revivePanel = panel,
            _gamePanel = popup,
            closeBtn = window.CloseButton(),
            ticketBtn = ticket,
            btnRevive = ad,
            againBtn = again,
            result = result,
        });
    }
}
