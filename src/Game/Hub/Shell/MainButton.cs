namespace PimbrelMain;

/// <summary>A tab: its panel and its button in the bottom bar.</summary>
public sealed class MainButton
{
    public SceneObject popup = null!;
    public Button button = null!;
    public SceneObject iconBtn = null!;
    public Sprite iconOn = null!, iconOff = null!;

    /// <summary>The button's title, shown only on the current tab.</summary>
    public SceneObject titleBtn = null!;
}
