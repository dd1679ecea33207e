using System.Globalization;

namespace Fishing;

/// <summary>Shows popups with points and short texts at given positions on the screen.</summary>
public sealed class PointPoolController : SceneSingleton<PointPoolController>
{
    const float BigPointSize = 80, Overshoot = 1.12f, MaxY = 720;

    static readonly Color boosterColor = new(1, 0.57254905f, 0, 0.92941177f);

    /// <summary>Creates a popup for points and short texts; takes its parent.</summary>
    public required Func<SceneObject, SceneObject> pointPopup;

    /// <summary>Creates a popup for combos and hits; takes its parent.</summary>
    public required Func<SceneObject, SceneObject> textPopup;

    SceneObject? curPopup;

    public void CreatePopup(Vector2 position, string s) => CreatePopup(position, s, boosterColor);
    public void CreatePopup(Vector2 position, string s, Color c) => Grow(Create(pointPopup, position, s, c));
    public void CreatePointPopup(Vector2 position, int addNum) => Grow(Create(pointPopup, position, Signed(addNum), null));
    public void CreateTextPopup(Vector2 position, string s, Color c) => Grow(Create(textPopup, position, s, c));

    public void CreatePointPopup(Vector2 position, int addNum, Color c)
    {
        var popup = Create(textPopup, position, Signed(addNum), c);
        var label = popup.Get<Label>();
        label.Style = label.Style with { Size = BigPointSize };
        Grow(popup);
    }

    /// <summary>Shows a text in place of the previous one that this method showed.</summary>
    public void CreateTextSpecialPopup(Vector2 position, string s, Color c)
    {
        if (curPopup.Exists()) curPopup.Destroy();
        curPopup = Create(textPopup, position, s, c);
    }

    SceneObject Create(Func<SceneObject, SceneObject> template, Vector2 screenPosition, string text, Color? color)
    {
        var popup = template(Owner);
        var label = popup.Get<Label>();
        label.Text = text;
        if (color != null) label.Tint = color.Value;
        popup.LocalPosition = KeepOnScreen(Canvas.FromScreen(screenPosition), label);
        return popup;
    }

    static void Grow(SceneObject popup)
    {
        popup.LocalScale = new Vector2(0.3f);
        popup.ScaleTo(1, 0.5f).Ease(Ease.OutBack);
    }

    /// <summary>Clamps a position so that the text neither leaves the screen at the sides nor covers the score.</summary>
    static Vector2 KeepOnScreen(Vector2 position, Label label)
    {
        var maxX = Math.Max(0, (Canvas.Size.X - Overshoot * label.GetTextWidth(label.Text)) / 2);
        return new Vector2(Math.Clamp(position.X, -maxX, maxX), Math.Min(position.Y, MaxY));
    }

    static string Signed(int number) => (number >= 1 ? "+" : "") + number.ToString(CultureInfo.InvariantCulture);
}
