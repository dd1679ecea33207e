namespace Engine;

/// <summary>Finds the position at which a test or script taps a named object.</summary>
static class TapTarget
{
    /// <summary>Returns the centre of the first active, uncovered object with this name or path ending; throws if there is none.</summary>
    public static Vector2 Find(string name)
    {
        Stack.ArrangeChanged();
        var matches = new List<SceneObject>();
        foreach (var root in Scenes.Roots) Gather(root, name, matches);
        if (matches.Count == 0) throw new InvalidOperationException($"object \"{name}\" not found");
        var active = matches.FindAll(o => o.IsActive);
        if (active.Count == 0) throw new InvalidOperationException($"{matches[0].Path} is not active");

        foreach (var item in active)
        {
            var position = CenterOf(item);
            var hit = Pointers.ObjectAt(position);
            if (hit != null && (hit.IsWithin(item) || item.IsWithin(hit))) return position;
        }

        var cover = Pointers.ObjectAt(CenterOf(active[0]));
        throw new InvalidOperationException(cover == null
            ? $"{active[0].Path} ignores pointers or is outside the picture"
            : $"{active[0].Path} is covered by {cover.Path}");
    }

    static void Gather(SceneObject item, string name, List<SceneObject> found)
    {
        if (item.Name == name || item.Path == name || item.Path.EndsWith("/" + name, StringComparison.Ordinal)) found.Add(item);
        foreach (var child in item.Children) Gather(child, name, found);
    }

    static Vector2 CenterOf(SceneObject item)
    {
        if (item.RectOrNull is { } rect && item.FindAbove<Canvas>() != null) return Canvas.ToScreen(item.ToWorld(rect.Local.Center));
        var center = item.GetOrNull<Collider>()?.Offset ?? item.GetOrNull<Renderer>()?.LocalBounds.Center ?? Vector2.Zero;
        return Camera.Main?.ToScreen(item.ToWorld(center)) ?? Vector2.Zero;
    }
}
