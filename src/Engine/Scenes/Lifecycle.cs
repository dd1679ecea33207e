namespace Engine;

/// <summary>Calls the lifecycle callbacks of all components in the right order.</summary>
static class Lifecycle
{
    static readonly CallbackList fixedSteps = new(Callback.FixedStep);
    static readonly CallbackList frames = new(Callback.Frame);
    static readonly CallbackList lateFrames = new(Callback.LateFrame);
    static readonly List<Component> waitingForStart = [];
    static readonly List<SceneObject> objectsToDestroy = [];
    static readonly List<Component> destroyedComponents = [];

    static Lifecycle() => Statics.OnReset(Clear);

    public static void Activate(Component component)
    {
        if (!component.Owner.IsActive) return;
        Create(component);
        Enable(component);
    }

    public static void Activate(List<SceneObject> roots)
    {
        var components = new List<Component>();
        foreach (var root in roots)
        {
            if (root.IsActive)
                Gather(root, components);
        }
        foreach (var component in components) Create(component);
        foreach (var component in components) Enable(component);
    }

    public static void Deactivate(SceneObject root)
    {
        var components = new List<Component>();
        GatherEnabled(root, components);
        foreach (var component in components) Disable(component);
    }

    static void Gather(SceneObject item, List<Component> found)
    {
        found.AddRange(item.ComponentList);
        foreach (var child in item.ChildList)
        {
            if (child.IsActive)
                Gather(child, found);
        }
    }

    static void GatherEnabled(SceneObject item, List<Component> found)
    {
        foreach (var component in item.ComponentList)
        {
            if (component.IsEnabled)
                found.Add(component);
        }
        foreach (var child in item.ChildList) GatherEnabled(child, found);
    }

    static void Create(Component component)
    {
        if (component.Stage != LifeStage.New || component.IsDestroyed || !component.Owner.IsActive) return;
        component.Stage = LifeStage.Created;
        component.Call(Callback.Create);
    }

    public static void Enable(Component component)
    {
        if (component.IsEnabled || component.Stage == LifeStage.New || !component.IsLive) return;
        component.IsEnabled = true;
        if (component.Stage == LifeStage.Created)
        {
            component.Stage = LifeStage.WaitsForStart;
            waitingForStart.Add(component);
        }
        var kinds = OverriddenCallbacks.Of(component.GetType());
        if (kinds.HasFlag(CallbackKinds.FixedStep)) fixedSteps.Add(component);
        if (kinds.HasFlag(CallbackKinds.Frame)) frames.Add(component);
        if (kinds.HasFlag(CallbackKinds.LateFrame)) lateFrames.Add(component);
        component.Call(Callback.Enable);
    }

    public static void Disable(Component component)
    {
        if (!component.IsEnabled) return;
        component.IsEnabled = false;
        var kinds = OverriddenCallbacks.Of(component.GetType());
        if (kinds.HasFlag(CallbackKinds.FixedStep)) fixedSteps.Remove(component);
        if (kinds.HasFlag(CallbackKinds.Frame)) frames.Remove(component);
        if (kinds.HasFlag(CallbackKinds.LateFrame)) lateFrames.Remove(component);
        component.StopRoutines();
        component.Call(Callback.Disable);
    }

    /// <summary>Starts new components; one disabled before its first frame waits until it is enabled again.</summary>
    public static void StartNewComponents()
    {
        for (var i = 0; i < waitingForStart.Count; i++)
        {
            var component = waitingForStart[i];
            if (component.IsDestroyed || component.Stage != LifeStage.WaitsForStart || IsBeingDestroyed(component.Owner)) continue;
            if (!component.IsEnabled)
            {
                component.Stage = LifeStage.Created;
                continue;
            }
            component.Stage = LifeStage.Started;
            component.Call(Callback.Start);
        }
        waitingForStart.Clear();
    }

    static bool IsBeingDestroyed(SceneObject? item) => item != null && (objectsToDestroy.Contains(item) || IsBeingDestroyed(item.Parent));

    public static void FixedStep() => fixedSteps.CallAll();
    public static void Frame() => frames.CallAll();
    public static void LateFrame() => lateFrames.CallAll();

    public static void Broadcast(Callback callback)
    {
        var components = new List<Component>();
        foreach (var root in Scenes.RootList) GatherEnabled(root, components);
        foreach (var component in components)
        {
            if (!component.IsDestroyed)
                component.Call(callback);
        }
    }

    public static void DestroyLater(SceneObject item) => objectsToDestroy.Add(item);

    public static void DestroyPending()
    {
        for (var i = 0; i < objectsToDestroy.Count; i++) Destroy(objectsToDestroy[i]);
        objectsToDestroy.Clear();
        foreach (var component in destroyedComponents) component.Owner.ComponentList.Remove(component);
        destroyedComponents.Clear();
    }

    public static void Destroy(SceneObject item)
    {
        if (item.IsDestroyed) return;
        item.Retire();
        End(item);
        if (item.Parent == null) Scenes.RemoveRoot(item);
        else item.Parent.ChildList.Remove(item);
    }

    static void End(SceneObject item)
    {
        // A callback may remove children.
        for (var i = item.ChildList.Count - 1; i >= 0; i--)
        {
            if (i < item.ChildList.Count)
                End(item.ChildList[i]);
        }
        foreach (var component in item.ComponentList.ToArray()) End(component);
        item.IsDestroyed = true;
    }

    public static void Destroy(Component component)
    {
        if (component.IsDestroyed) return;
        component.IsOn = false;
        End(component);
        // The component stays in its object's list until the end of the frame, as a loop may be running over that list.
        destroyedComponents.Add(component);
    }

    static void End(Component component)
    {
        if (component.Stage == LifeStage.Ended) return;
        var wasCreated = component.Stage != LifeStage.New;
        component.Stage = LifeStage.Ended;
        if (wasCreated) component.Call(Callback.Destroy);
        component.IsDestroyed = true;
    }

    static void Clear()
    {
        fixedSteps.Clear();
        frames.Clear();
        lateFrames.Clear();
        waitingForStart.Clear();
        objectsToDestroy.Clear();
        destroyedComponents.Clear();
    }
}
