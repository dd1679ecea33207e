using master;

/// <summary>The rules for showing packs, by kind.</summary>
public sealed class FactoryShowPack : FactoryBase<EShowPack, IShowPack>
{
    public FactoryShowPack() => RegisterAll(static rules => rules.GetTypeControl());
}
