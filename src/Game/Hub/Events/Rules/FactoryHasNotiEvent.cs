using master;

/// <summary>The notice rules by kind of event.</summary>
public sealed class FactoryHasNotiEvent : FactoryBase<EEventName, IHasNotiEvent>
{
    public FactoryHasNotiEvent() => RegisterAll(static rule => rule.GetEventName());
}
