namespace GamePlugins;

/// <summary>Maps types of screens and popups to their templates.</summary>
public sealed class PanelTemplates
{
    readonly List<(Type Kind, string Path)> templates = [];

    public void Add<T>(string path) where T : Component => templates.Add((typeof(T), path));

    /// <summary>Creates a panel below a parent. Returns null if there is no template for it.</summary>
    public T? Create<T>(SceneObject parent) where T : Component
    {
        var index = templates.FindIndex(template => template.Kind.IsAssignableTo(typeof(T)));
        return index < 0 ? null : Templates.Create(templates[index].Path, parent)?.GetOrNull<T>();
    }

    /// <summary>Returns the first panel of a type among the children of an object, or null if there is none.</summary>
    internal static T? ChildWith<T>(SceneObject parent) where T : Component =>
        parent.Children.Select(child => child.GetOrNull<T>()).FirstOrDefault(panel => panel != null);

    /// <summary>Creates the manager of the screens or the popups from its template.</summary>
    internal static T CreateManager<T>(string path) where T : Component
    {
        var manager = Templates.Create(path)!;
        manager.Name = $"[{path}]";
        return manager.Get<T>();
    }
}
