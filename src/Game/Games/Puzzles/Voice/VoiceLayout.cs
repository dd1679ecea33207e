using Hub;

namespace Fazzle;

/// <summary>Layout of a voice game's dialogs: the choice between voice and taps, and microphone problems.</summary>
static class VoiceLayout
{
    const string Art = "art/puzzles/frame/";
    const int MeterOrder = 9, HandOrder = 11, PanelOrder = 20;

    /// <summary>Adds the hand that shows how to play by taps, if the level has one; the game shows and hides it.</summary>
    public static SceneObject? AddTapHint(SceneObject level, VoiceLevel settings)
    {
        if (settings.tapHand is not { } position) return null;
        var (layer, hand) = HintLayout.AddHand(level, position, HandOrder, isOff: true, isHeld: settings.isHeld);
        hand.staysVisible = true;
        layer.ActiveSelf = false;
        return layer;
    }

    public static void AddDialogs(SceneObject level, VoiceGame game)
    {
        var layer = level.Layer("Voice", PanelOrder);
        layer.Ui("Change", -78, -312, 104, 104, anchor: Vector2.One).Picture("art/ui/round-sky").Icon(Art + "microphone", 66, 0, 4)
            .Tappable(game.ChooseAgain);
        var listening = layer.Ui("Listening", 0, 440, 940, 120).TextByKey("voice_listen", 56, Color.White, outline: 10);
        listening.ActiveSelf = false;
        var permissionUI = AddPermissionUI(layer);
        AddChoice(layer, game, permissionUI, listening);
    }

    /// <summary>Adds a loudness meter, for games that show the voice in no other way.</summary>
    public static void AddMeter(SceneObject level, VoiceGame game)
    {
        var meter = level.Layer("Meter", MeterOrder).Ui("Track", -84, 160, 105, 569, anchor: new Vector2(1, 0.5f))
            .Picture(Art + "voice-meter");
        var fill = meter.Ui("Fill", 0, 22, VoiceMeter.Width, 0, anchor: new Vector2(0.5f, 0), pivot: new Vector2(0.5f, 0))
            .Picture(Art + "voice-meter-fill");
        meter.Ui("Mark", -82, 0, 92, 76).Picture(Art + "voice-meter-mark").LocalScale = new Vector2(-1, 1);
        meter.Add(new Group { Alpha = 0 });
        meter.Add(new VoiceMeter { game = game, fill = fill.Get<Image>() });
    }

    static void AddChoice(SceneObject layer, VoiceGame game, PermissionUI permissionUI, SceneObject listening)
    {
        var panel = layer.UiFill("Choice");
        panel.ActiveSelf = false;
        var window = panel.Window("voice_title", 940, 900, null, "popup-2", "ribbon-tangerine");
        var microphone = window.Ui("Microphone", -215, 70, 190, 334).Picture(Art + "microphone");
        microphone.Ui("Right", 150, 60, 80, 170).Picture(Art + "sound-waves-2");
        microphone.Ui("Left", -150, 60, 80, 170).Picture(Art + "sound-waves-2").LocalScale = new Vector2(-1, 1);
        window.Ui("Hand", 205, 60, 320, 360).Figure(Art + "tap-hand", "idle");
        var voice = window.TextButton("Voice", -215, -270, 390, 150, "leaf", "voice_speak").Tappable().Get<Button>();
        var tap = window.TextButton("Tap", 215, -270, 390, 150, "sky", "voice_tap").Tappable().Get<Button>().UseForBackKey();

        panel.Add<FrameAdHider>();
        panel.Add(new VoiceGameModeUI1
        {
            game = game,
            voiceModeButton = voice,
            tapModeButton = tap,
            permissionUI = permissionUI,
            listening = listening,
        });
    }

    static PermissionUI AddPermissionUI(SceneObject layer)
    {
        var panel = layer.UiFill("Refused");
        panel.ActiveSelf = false;
        var window = panel.Window("voice_title", 940, 1040, null, "popup-2", "ribbon-tangerine");
        window.Ui("Microphone", 0, 170, 204, 334).Picture(Art + "microphone-off");
        var reason = window.Ui("Reason", 0, -130, 780, 220).TextByKey("voice_none", 44, Palette.Plum, wrap: true);
        var again = window.TextButton("Again", -215, -350, 390, 150, "sky", "voice_again").Tappable().Get<Button>();
        var tap = window.TextButton("Tap", 215, -350, 390, 150, "leaf", "voice_tap").Tappable().Get<Button>().UseForBackKey();
        return panel.Add(new PermissionUI { reason = reason.Get<Label>(), tryAgain = again, tapInstead = tap });
    }
}
