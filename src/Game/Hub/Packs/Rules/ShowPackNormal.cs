namespace master;

public sealed class ShowPackNormal : ShowPackBase
{
    public override EShowPack GetTypeControl() => EShowPack.Normal;
}
