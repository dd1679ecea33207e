namespace Engine;

/// <summary>Finds the position at which a test or script taps a named object.</summary>
static class TapTarget
{
    /// <summary>Returns the middle of the first active, uncovered object with a name, or end of a path; throws with the reason if there is none.</summary>
    public static Vector2 Find(string name)
    {
        Stack.ArrangeChanged();
        var named = new List<SceneObject>();
        foreach (var root in Scenes.Roots) Gather(root, name, named);
        if (named.Count == 0) throw new InvalidOperationException($"there is no object \"{name}\"");
        var active = named.FindAll(o => o.IsActive);
        if (active.Count == 0) throw new InvalidOperationException($"{named[0].Path} is not active");
        foreach (var item in active)
        {
            var place = MiddleOf(item);
            var hit = Pointers.ObjectAt(place);
            if (hit != null && (hit.IsWithin(item) || item.IsWithin(hit))) return place;
        }
        var cover = Pointers.ObjectAt(MiddleOf(active[0]));
        throw new InvalidOperationException(cover == null
            ? $"{active[0].Path} takes no pointers or lies outside the picture"
            : $"{active[0].Path} is covered by {cover.Path}");
    }

    static void Gather(SceneObject item, string name, List<SceneObject> found)
    {
        if (item.Name == name || item.Path == name || item.Path.EndsWith("/" + name, StringComparison.Ordinal)) found.Add(item);
        foreach (var child in item.Children) Gather(child, name, found);
    }

    static Vector2 MiddleOf(SceneObject item)
    {
        if (item.Rect is { } rect && item.GetAbove<Canvas>() != null) return Canvas.ToScreen(item.ToWorld(rect.Local.Centre));
        var middle = item.Get<Collider>()?.Offset ?? item.Get<Renderer>()?.LocalBounds.Centre ?? Vector2.Zero;
        return Camera.Main?.ToScreen(item.ToWorld(middle)) ?? Vector2.Zero;
    }
}
