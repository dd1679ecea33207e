/// <summary>Hands out copies from named pools and takes them back. Nothing in the game uses this.</summary>
public static class FactoryObject
{
    static readonly Dictionary<string, NamedPool> pools = [];

    static FactoryObject() => Statics.OnReset(pools.Clear);

    /// <summary>Returns a copy of a template, and registers the template in the pool under its name.</summary>
    public static T? Spawn<T>(string poolName, SceneObject template, Vector2? position = null, float rotation = 0,
        SceneObject? parent = null) where T : Component
    {
        PoolOf(poolName).Templates[template.Name] = template;
        return Spawn<T>(poolName, template.Name, position, rotation, parent);
    }

    /// <summary>Returns a copy of the template that is registered under this name, or null if there is none.</summary>
    public static T? Spawn<T>(string poolName, string templateName, Vector2? position = null, float rotation = 0,
        SceneObject? parent = null) where T : Component
    {
        if (PoolOf(poolName).Take(templateName, parent) is not { } copy) return null;
        if (position is { } point)
        {
            copy.Position = point;
            copy.Rotation = rotation;
        }
        copy.ActiveSelf = true;
        return copy.GetOrNull<T>();
    }

    /// <summary>Returns a copy to its pool, optionally after a delay in seconds.</summary>
    public static void Despawn(string poolName, Component obj, float delay = 0, SceneObject? parent = null)
    {
        if (delay > 0) Helper.CreateCounter(delay, () => Despawn(poolName, obj, 0, parent));
        else if (obj.Exists()) PoolOf(poolName).Return(obj.Owner, parent);
    }

    static NamedPool PoolOf(string name)
    {
        if (pools.TryGetValue(name, out var pool)) return pool;
        pool = new NamedPool();
        pools.Add(name, pool);
        return pool;
    }
}
