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

    // For a daily pack: rewards so far, and the days (since 1970, UTC) of its purchase (0 if it isn't running) and of the last reward.
    public int countRcvDaily, dayPurchased, dayRcvFakeSub;

    /// <summary>What the product grants: on purchase or, if it has a period, every day.</summary>
    public InappRcvObject rcv = new();

    public bool IsDailyPack => typeInapp == Platform.ProductType.Consumable && periodSub > 0;
}
