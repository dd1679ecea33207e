namespace master;

/// <summary>One more concern of the packs; the manager makes one object of each such class.</summary>
public interface IIAPComponent
{
    void Initialized(AbsIAPManager iapManager);
}
