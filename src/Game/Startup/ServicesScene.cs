using duzero.sdk;

/// <summary>The first scene: it holds the services, which live as long as the game.</summary>
public static class ServicesScene
{
    public const string Name = "Services";

    /// <summary>Registers the scene; the services come to life in the order in which they are added.</summary>
    public static void Register(Action<SceneObject> addServices) => Scenes.Register(Name, () =>
    {
        var queue = new SceneObject("AdsProcessCB") { RunsWhileSuspended = true };
        queue.KeepAcrossScenes();
        queue.Add<AdsProcessCB>();

        var services = new SceneObject(Name);
        services.KeepAcrossScenes();
        addServices(services);
    });

    /// <summary>Adds a service on an object of its own, by whose name the phone can address it.</summary>
    public static T Service<T>(this SceneObject services, Action<T>? setUp = null) where T : Component, new() =>
        new SceneObject(typeof(T).Name, services).Add(setUp);
}
