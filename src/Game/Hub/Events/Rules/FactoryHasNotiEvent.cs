using master;

/// <summary>The notice rules by kind of event. The game has none yet.</summary>
public sealed class FactoryHasNotiEvent : FactoryBase<EEventName, IHasNotiEvent>
{
    public FactoryHasNotiEvent() => RegisterAll(static rule => rule.GetEventName());
}
