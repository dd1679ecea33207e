namespace duzero.sdk;

/// <summary>Placeholder for a network that isn't part of this build. It refuses every request.</summary>
public abstract class AbsentNetwork : AdNetwork
{
    protected override bool HasPlugIn => false;
    protected override void SetUp() { }
    public override void AdsAwake() { }
}
