namespace duzero.sdk;

/// <summary>A product of the catalogue.</summary>
public sealed class PkgObject
{
    /// <summary>The game's own name of the product.</summary>
    public string id = "";

    /// <summary>The store's name of it.</summary>
    public string sku = "";
    public Platform.ProductType typeInapp;

    /// <summary>Days of a subscription's period or of a daily pack.</summary>
    public int periodSub;

    /// <summary>Shown while the store tells none.</summary>
    public string price = "";
    public string currency = "";
    public int vip;

    /// <summary>1: the store's price is remembered for the next start.</summary>
    public int memPrice;

    // A daily pack: rewards so far, and the days (since 1970, UTC) of its purchase and of the last reward; 0 when none runs.
    public int countRcvDaily, dayPurchased, dayRcvFakeSub;

    /// <summary>What it grants: at the purchase or, where it has a period, each day.</summary>
    public InappRcvObject rcv = new();

    public bool IsDailyPack => typeInapp == Platform.ProductType.Consumable && periodSub > 0;
}
