namespace PimbrelMain;

/// <summary>The currencies in the top bar. The value is also the index of the icon in the fly effects.</summary>
public enum HubCurrency { Hammer, Ticket, Star }
