/// <summary>The pieces that the screens of all games share.</summary>
public static class GameWidgets
{
    /// <summary>A coloured button that clicks, with a text and, when given, a sign before it.</summary>
    public static Button ClickButton(this SceneObject parent, string name, float x, float y, float width, float height, string colour, string textKey, string? sign = null) =>
        ScreenPieces.WordButton(parent, name, x, y, width, height, colour, textKey, sign).Tappable().Get<Button>()!;

    /// <summary>The number of an offered prize.</summary>
    public static Label AmountOf(this SceneObject prize) => prize.Find("Amount")!.Get<Label>()!;
}
