using PimbrelMain;

/// <summary>The reward of a milestone.</summary>
public sealed class ResGet
{
    public ERes type;
    public int value;

    public HubCurrency Currency => type == ERes.Star ? HubCurrency.Star : HubCurrency.Ticket;
}
