namespace duzero.sdk;

/// <summary>Placeholder for the TopOn mediation.</summary>
public sealed class AdsToponMe : AbsentNetwork
{
    public override string getname() => "topon";
}
