namespace Simulator;

/// <summary>The "ads" member of the script: an ordered list of rules, of which the first match applies.</summary>
public sealed class AdScript
{
    static readonly AdRule defaultRule = new();

    public AdRule[] Rules = [];

    /// <summary>Plug-ins that the phone lacks, by the names that rules use; read at startup.</summary>
    public string[] Missing = [];

    /// <summary>Whether the game keeps running behind a full-screen ad, which doesn't happen on a real phone.</summary>
    public bool GameRunsOn;

    public AdRule RuleFor(string plugIn, string kind, string placement, string adId, int attempt) =>
        Array.Find(Rules, r => r.Matches(plugIn, kind, placement, adId, attempt)) ?? defaultRule;
}
