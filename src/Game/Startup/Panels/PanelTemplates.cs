namespace GamePlugins;

/// <summary>Maps types of screens and popups to their templates.</summary>
public sealed class PanelTemplates
{
    readonly List<(Type Kind, string Path)> templates = [];

    public void Add<T>(string path) where T : Component => templates.Add((typeof(T), path));

    /// <summary>Creates a panel below a parent. Returns null if there is no template for it.</summary>
    public T? Create<T>(SceneObject parent) where T : Component =>
        templates.Find(t => t.Kind.IsAssignableTo(typeof(T))).Path is { } path ? Templates.Create(path, parent)?.GetOrNull<T>() : null;

    internal static T? ChildWith<T>(SceneObject parent) where T : Component =>
        parent.Children.Select(child => child.GetOrNull<T>()).FirstOrDefault(panel => panel != null);

    internal static T CreateManager<T>(string path) where T : Component
    {
        var manager = Templates.Create(path)!;
        manager.Name = $"[{path}]";
        return manager.Get<T>();
    }
}
