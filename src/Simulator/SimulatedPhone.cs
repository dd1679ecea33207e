using Platform;

namespace Simulator;

/// <summary>The phone's code by class name, with its log, its script, and the thread on which it answers.</summary>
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

    /// <summary>Every call and every event, one JSON line each.</summary>
    public SimulatorLog Log { get; } = new();

    /// <summary>What the player's script says; defaults where it is silent.</summary>
    public SimulatorScript Script { get; } = new();

    /// <summary>The way back into the game.</summary>
    public PhoneReplies Replies { get; }

    public object CurrentActivity { get; }

    /// <summary>Makes a class known; the factory gets the constructor's arguments.</summary>
    public void Register(string className, Func<object?[], SimulatedObject> create) => classes[className] = create;

    public IHostObject New(string className, params object?[] arguments)
    {
        if (!classes.TryGetValue(className, out var create)) throw new MissingMemberException($"the phone has no class {className}");
        var created = create(arguments);
        created.Connect(className, Log);
        return created;
    }
}
