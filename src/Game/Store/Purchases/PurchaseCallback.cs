namespace duzero.sdk;

/// <summary>How a purchase ended.</summary>
public sealed class PurchaseCallback(int st, string sid)
{
    /// <summary>1 bought, 0 not.</summary>
    public int status = st;

    /// <summary>The store's id of the product.</summary>
    public string skuid = sid;

    /// <summary>Whether it was a test purchase, which costs nothing.</summary>
    public bool isSandbox;
}
