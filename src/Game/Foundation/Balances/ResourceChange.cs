namespace duzero.sdk;

/// <summary>A change of a balance, for those who report it; a negative amount was spent.</summary>
public readonly record struct ResourceChange(string Name, int Amount, int Before, string Reason)
{
    public int After => Before + Amount;
}
