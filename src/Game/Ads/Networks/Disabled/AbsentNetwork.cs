namespace duzero.sdk;

/// <summary>Keeps the place of a network that this build doesn't have: it refuses everything.</summary>
public abstract class AbsentNetwork : AdNetwork
{
    protected override bool HasPlugIn => false;
    protected override void SetUp() { }
    public override void AdsAwake() { }
}
