namespace Pimbrel;

/// <summary>Outlives every scene and ticks the countdowns of <see cref="Helper"/>.</summary>
public sealed class ImmortalObject : Component
{
    static readonly List<Helper.Counter> counters = [];

    public static ImmortalObject? Instance { get; private set; }

    /// <summary>Raised every frame with its length in seconds.</summary>
    public event Action<float>? OnUpdate;

    /// <summary>A running countdown: the first that has ended begins anew, so keep none beyond its end.</summary>
    public Helper.Counter GetCounter(float duration, Action? complete)
    {
        if (counters.Find(static c => !c.IsActive) is { } ended)
        {
            ended.Setup(duration, complete);
            return ended;
        }
        var counter = new Helper.Counter(duration, complete);
        AddCounter(counter);
        return counter;
    }

    public void AddCounter(Helper.Counter counter) => counters.Add(counter);

    protected override void OnCreate()
    {
        Instance = this;
        Owner.KeepAcrossScenes();
        counters.Clear();
    }

    // By index: the end of a countdown may begin another.
    protected override void OnFrame()
    {
        for (var i = 0; i < counters.Count; i++) counters[i].UpdateCounter(Time.Delta);
        OnUpdate?.Invoke(Time.Delta);
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
