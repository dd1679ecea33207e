namespace pimbrelController;

/// <summary>Reveals the parts of a chapter's scene one by one. Nothing in the game uses this.</summary>
public sealed class LoadingProssection : Component
{
    const float SecondsToAppear = 1;

    /// <summary>The root of the scene.</summary>
    public required SceneObject Chapter;
    public SceneObject[] allChildren = [];

    public static LoadingProssection? Instanst { get; private set; }

    /// <summary>Hides everything below the root; returns one of the objects that were visible, with the root at index 0.</summary>
    public SceneObject GetTheChildObject(int _index)
    {
        allChildren = [.. Descendants(Chapter, includeHidden: false)];
        EnabledOBjectChildern(allChildren);
        return allChildren[_index];
    }

    public void EnabledOBjectChildern(SceneObject[] allChildren)
    {
        foreach (var child in allChildren.Skip(1)) child.ActiveSelf = false;
    }

    /// <summary>Fades in a part and everything below it.</summary>
    public void RebuildTheChapter(int _index)
    {
        var target = GetTheChildObject(_index);
        for (var ancestor = target.Parent; ancestor != null && ancestor != Chapter; ancestor = ancestor.Parent)
            ancestor.ActiveSelf = true;

        foreach (var part in Descendants(target, includeHidden: true).ToArray())
        {
            if (part.ActiveSelf) continue;
            part.ActiveSelf = true;
            if (part.GetOrNull<SpriteRenderer>() is not { } renderer) continue;
            Tweening.Value(0, 1, SecondsToAppear, alpha => renderer.Tint = renderer.Tint.WithAlpha(alpha), renderer);
            renderer.Tint = renderer.Tint.WithAlpha(0);
        }
    }

    protected override void OnCreate() => Instanst = this;

    protected override void OnDestroy()
    {
        if (Instanst == this) Instanst = null;
    }

    static IEnumerable<SceneObject> Descendants(SceneObject root, bool includeHidden)
    {
        yield return root;
        foreach (var child in root.Children)
        {
            if (!includeHidden && !child.ActiveSelf) continue;
            foreach (var item in Descendants(child, includeHidden)) yield return item;
        }
    }
}
