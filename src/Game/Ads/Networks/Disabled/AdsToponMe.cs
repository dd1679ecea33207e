namespace duzero.sdk;

/// <summary>Keeps the place of the TopOn mediation.</summary>
public sealed class AdsToponMe : AbsentNetwork
{
    public override string getname() => "topon";
}
