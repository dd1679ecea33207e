namespace PimbrelMain;

/// <summary>What the top bar counts; also the index of its icon in the fly effects.</summary>
public enum HubCurrency { Hammer, Ticket, Star }
