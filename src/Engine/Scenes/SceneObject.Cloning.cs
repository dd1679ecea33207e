namespace Engine;

public sealed partial class SceneObject
{
    /// <summary>
    /// Returns a copy with all components and children; references to objects and components inside the tree point to the copies.
    /// Only values that a builder could set are copied, and listeners only on request.
    /// </summary>
    public SceneObject Clone(SceneObject? parent = null, bool withListeners = false) =>
        Build(Name, parent, copy => new Cloning(withListeners).Copy(this, copy));

    internal void CopyStateTo(SceneObject copy)
    {
        copy.Tag = Tag;
        copy.Layer = Layer;
        copy.ActiveSelf = activeSelf;
        copy.localPosition = localPosition;
        copy.localRotation = localRotation;
        copy.localScale = localScale;
        RectOrNull?.CopyTo(copy.MakeRect());
        copy.MarkMoved();
    }
}
