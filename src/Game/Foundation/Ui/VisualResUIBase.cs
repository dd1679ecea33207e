/// <summary>The icon and the background of a reward entry.</summary>
public abstract class VisualResUIBase : Component
{
    public abstract Image? BG { get; set; }
    public abstract Image? Icon { get; set; }

    /// <summary>Shows the given sprites, or those of the sprite table where they are null.</summary>
    public abstract void Init(DataResource data, Sprite? bgDf, Sprite? iconDf, byte star);
}
