namespace duzero.sdk;

/// <summary>A product of the catalogue.</summary>
public sealed class PkgObject
{
    /// <summary>The game's own id of the product.</summary>
    public string id = "";

    /// <summary>The store's id of the product.</summary>
    public string sku = "";
    public Platform.ProductType typeInapp;

    /// <summary>Days of a subscription's period or of a daily pack.</summary>
    public int periodSub;

    /// <summary>Shown until the store has sent a price.</summary>
    public string price = "";
    public string currency = "";
    public int vip;

    /// <summary>1 if the store's price is saved for the next start.</summary>
    public int memPrice;

    /// <summary>Number of rewards that a daily pack has paid so far.</summary>
    public int countRcvDaily;

    /// <summary>Day of a daily pack's purchase, in days since 1970 (UTC); 0 if the pack isn't running.</summary>
    public int dayPurchased;

    /// <summary>Day of a daily pack's last reward, in days since 1970 (UTC).</summary>
    public int dayRcvFakeSub;

    /// <summary>What the product grants: on purchase or, if it has a period, every day.</summary>
    public InappRcvObject rcv = new();

    public bool IsDailyPack => typeInapp == Platform.ProductType.Consumable && periodSub > 0;
}
