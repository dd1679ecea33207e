using Platform;

namespace Simulator;

/// <summary>The simulated phone: its native classes by name, its log, its script, and the thread on which it replies.</summary>
public sealed class SimulatedPhone : IHostRuntime
{
    readonly Dictionary<string, Func<object?[], SimulatedObject>> classes = [];

    public SimulatedPhone()
    {
        Replies = PhoneReplies.Start(Log);
        var activity = new PhoneActivity(this);
        activity.Connect("android.app.Activity", Log);
        CurrentActivity = activity;
    }

    /// <summary>Log of the calls and events between the game and the phone.</summary>
    public SimulatorLog Log { get; } = new();

    /// <summary>The player's simulator.json, with defaults for whatever it leaves out.</summary>
    public SimulatorScript Script { get; } = new();

    /// <summary>Delayed calls back into the game.</summary>
    public PhoneReplies Replies { get; }

    public object CurrentActivity { get; }

    /// <summary>Registers a class; the factory receives the constructor's arguments.</summary>
    public void Register(string className, Func<object?[], SimulatedObject> create) => classes[className] = create;

    public IHostObject New(string className, params object?[] arguments)
    {
        if (!classes.TryGetValue(className, out var create)) throw new MissingMemberException($"unknown class: {className}");
        var created = create(arguments);
        created.Connect(className, Log);
        return created;
    }
}
