using master;

/// <summary>The rules of each kind.</summary>
public sealed class FactoryShowPack : FactoryBase<EShowPack, IShowPack>
{
    public FactoryShowPack() => RegisterAll(static rules => rules.GetTypeControl());
}
