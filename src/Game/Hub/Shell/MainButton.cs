namespace PimbrelMain;

/// <summary>A tab: its panel and its button in the bottom bar.</summary>
public sealed class MainButton
{
    public required SceneObject popup;
    public required Button button;
    public required SceneObject iconBtn;
    public required Sprite iconOn, iconOff;

    /// <summary>The button's title, shown only on the current tab.</summary>
    public required SceneObject titleBtn;
}
