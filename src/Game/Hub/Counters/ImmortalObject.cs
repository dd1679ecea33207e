namespace Pimbrel;

/// <summary>Survives scene changes and runs the routines of <see cref="Helper"/>.</summary>
public sealed class ImmortalObject : master.Singleton<ImmortalObject>
{
    /// <summary>Raised every frame with the frame time in seconds.</summary>
    public event Action<float>? OnUpdate;

    /// <summary>Creates and starts a countdown.</summary>
    public Helper.Counter GetCounter(float duration, Action? complete)
    {
        var counter = new Helper.Counter(duration, complete);
        AddCounter(counter);
        return counter;
    }

    public void AddCounter(Helper.Counter counter) => global::Helper.Object.AddCounter(counter);

    protected override void OnCreate()
    {
        base.OnCreate();
        Owner.KeepAcrossScenes();
    }

    protected override void OnFrame() => OnUpdate?.Invoke(Time.Delta);
}
