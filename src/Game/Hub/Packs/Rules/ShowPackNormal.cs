namespace master;

/// <summary>The rules of all packs so far: the default ones.</summary>
public sealed class ShowPackNormal : ShowPackBase
{
    public override EShowPack GetTypeControl() => EShowPack.Normal;
}
