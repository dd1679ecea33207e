using System.Text.Json.Serialization;

/// <summary>What the player has claimed on one reward track.</summary>
public sealed class DataEventGiftUser
{
    public EEventGiftName type;
    public List<StateGiftEvent>? state = [];

    [JsonIgnore] public Dictionary<short, StateGiftEvent> dicState { get; private set; } = [];

    public void Init()
    {
        dicState = [];
        state ??= [];
        foreach (var step in state) dicState.TryAdd(step.id, step);
    }
}
