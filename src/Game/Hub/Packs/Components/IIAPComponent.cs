namespace master;

/// <summary>An additional feature of the packs; each pack manager creates one instance of every implementation.</summary>
public interface IIAPComponent
{
    void Initialized(AbsIAPManager iapManager);
}
