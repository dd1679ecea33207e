namespace master;

/// <summary>The popup of most packs.</summary>
public sealed class OfferPack : BasePack;
