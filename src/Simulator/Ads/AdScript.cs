namespace Simulator;

/// <summary>The "ads" member of the script: an ordered list of rules, of which the first match applies.</summary>
public sealed class AdScript
{
    static readonly AdRule plain = new();

    public AdRule[] Rules = [];

    /// <summary>Plug-ins that the phone lacks, by the names that rules use; read at startup.</summary>
    public string[] Missing = [];

    /// <summary>Lets the game go on behind a full-screen ad, which no phone does.</summary>
    public bool GameRunsOn;

    public AdRule RuleFor(string plugIn, string kind, string placement, string adId, int attempt) =>
        Array.Find(Rules, r => r.Fits(plugIn, kind, placement, adId, attempt)) ?? plain;
}
