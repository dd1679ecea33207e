/// <summary>The pieces that the screens of all games share.</summary>
public static class GameWidgets
{
    /// <summary>A quiet way out: words without a button's body.</summary>
    public static Button WordsOnly(this SceneObject parent, string name, float y, string textKey) =>
        parent.Ui(name, 0, y, 440, 90).Words(textKey, 44, Color.Hex("#8A6F92")).Tappable().Get<Button>()!;

    /// <summary>A button that clicks; what it does is set later.</summary>
    public static SceneObject Tappable(this SceneObject o, Action? tapped = null)
    {
        o.OnTap(tapped).Add<ButtonMusic>();
        return o;
    }

    /// <summary>A window's own button to close it.</summary>
    public static Button CloseButton(this SceneObject window) => window.Find("Close")!.Tappable().Get<Button>()!;

    /// <summary>The text of a button.</summary>
    public static Label TextOf(this Button button) => button.Owner.Find("Text")!.Get<Label>()!;

    /// <summary>A balance in its pill; the number is what <see cref="CountingText"/> counts.</summary>
    public static SceneObject BalancePill(this SceneObject parent, string name, float x, string icon)
    {
        var pill = parent.Ui(name, x, -74, 200, 72, anchor: new Vector2(0, 1), pivot: new Vector2(0, 0.5f)).Picture("art/ui/counter");
        pill.Ui("Icon", 24, 0, 100, 100, anchor: new Vector2(0, 0.5f)).Picture("art/ui/" + icon);
        pill.Ui("Value", 24, 2, 110, 56).Text("0", 40, Palette.Cream).Add<CountingText>();
        return pill;
    }

    public static CountingText ValueOf(this SceneObject pill) => pill.Find("Value")!.Get<CountingText>()!;

    /// <summary>A coloured button that clicks, with a text and, when given, a sign before it.</summary>
    public static Button ClickButton(this SceneObject parent, string name, float x, float y, float width, float height, string colour, string textKey, string? sign = null) =>
        ScreenPieces.WordButton(parent, name, x, y, width, height, colour, textKey, sign).Tappable().Get<Button>()!;

    /// <summary>The number of an offered prize.</summary>
    public static Label AmountOf(this SceneObject prize) => prize.Find("Amount")!.Get<Label>()!;
}
