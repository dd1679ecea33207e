namespace duzero.sdk;

/// <summary>A balance change to be reported; a negative amount was spent.</summary>
public readonly record struct ResourceChange(string Name, int Amount, int Before, string Reason)
{
    public int After => Before + Amount;
}
