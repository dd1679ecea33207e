using System.Globalization;

namespace PimbrelMain;

/// <summary>Texts that rise from a place and fade.</summary>
public sealed class TextPool : SceneSingleton<TextPool>
{
    const float Seconds = 1, Rise = 120;

    static readonly Color orange = Color.Bytes(255, 146, 0, 237);

    /// <summary>The template of a text.</summary>
    public SceneObject pointPopup = null!;

    public void CreatePointPopup(Vector2 position, int addNum) =>
        Create(position, (addNum < 1 ? "" : "+") + addNum.ToString(CultureInfo.InvariantCulture), null);

    public void CreatePopup(Vector2 position, string s) => Create(position, s, orange);
    public void CreatePopup(Vector2 position, string s, Color c) => Create(position, s, c);

    void Create(Vector2 position, string text, Color? color)
    {
        var popup = pointPopup.Clone(Owner);
        popup.Position = position;
        popup.LocalRotation = 0;
        var label = popup.GetBelow<Label>(withInactive: true)!;
        label.Text = text;
        label.Tint = color ?? label.Tint;
        popup.ActiveSelf = true;
        var start = popup.LocalPosition.Y;
        Tweening.Value(0, 1, Seconds, share =>
        {
            popup.LocalPosition = popup.LocalPosition with { Y = start + Rise * share };
            label.Tint = label.Tint.WithAlpha(Math.Min(1, 2 - 2 * share));
        }, popup).Ease(Ease.OutQuad).OnDone(popup.Destroy);
    }
}
