namespace Fazzle;

/// <summary>Layout of the hints for new players: the level waits for a tap, and a hand shows what to do.</summary>
static class HintLayout
{
    const int HintOrder = 10, HandOrder = 11;

    /// <summary>Position of the fingertip in the hand's sprite, as a fraction of its size from the bottom left.</summary>
    static readonly Vector2 fingertip = new(137 / 403f, 1 - 126 / 452f);

    public static void Add(SceneObject level, DataMiniGame settings, Vector2 position, string game)
    {
        if (settings.isCalm) level.Part("Hint").Part("TapToPlay").Add<TapController>();
        else AddText(level, settings.wordsAt);

        var (_, hand) = AddHand(level, position, HandOrder, game, isHeld: settings.isHeld);
        hand.isQuick = settings.isQuick;
        if (settings.handTo is { } to) hand.dragTo = new Vector2(to.X - 540, 960 - to.Y);
    }

    /// <summary>Adds a layer with a hand that shows how to tap or, with a caption, how to hold.</summary>
    /// <param name="key">Unless <paramref name="isOff"/>, the hand no longer appears once the player has won a game with this key.</param>
    public static (SceneObject Layer, TutControl Hand) AddHand(SceneObject level, Vector2 position, int order, string key = "",
        bool isOff = false, bool isHeld = false)
    {
        var layer = level.Layer("HandLayer", order);
        layer.Get<Canvas>().TakesPointers = false;
        var hand = layer.Ui("Hand", position.X - 540, 960 - position.Y, 282, 316, pivot: fingertip).Figure("art/puzzles/frame/tap-hand");
        var figure = hand.Get<RigRenderer>();
        figure.Unscaled = true;
        if (isHeld) hand.Ui("Words", 0, 200, 900, 100).TextByKey("voice_hold", 60, Color.White, outline: 9);
        return (layer, hand.Add(new TutControl { handAnim = figure, levelKey = key, isOff = isOff, isHeld = isHeld }));
    }

    static void AddText(SceneObject level, float y)
    {
        var hint = level.Layer("Hint", HintOrder).TapArea("TapToPlay", ScreenPieces.FullWindow);
        var button = hint.Tappable().Get<Button>();
        button.PressedScale = 1;
        var text = hint.Ui("Words", 0, 960 - y, 900, 120).TextByKey("jump_start", 76, Color.White, outline: 10);
        text.ScaleTo(1.07f, 0.7f).PingPong().Unscaled();
        hint.Add(new TapController { btn = button });
    }
}
