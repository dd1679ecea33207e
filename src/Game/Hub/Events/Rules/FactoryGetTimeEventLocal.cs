using master;

/// <summary>The schedules of local events by slot.</summary>
public sealed class FactoryGetTimeEventLocal : FactoryBase<EEventPosition, IGetTimeEventLocal>
{
    public FactoryGetTimeEventLocal() => RegisterAll(static rule => rule.GetEventPosition());
}
