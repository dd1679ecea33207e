namespace Simulator;

/// <summary>State of one ad kind and placement in a plug-in object.</summary>
public sealed class AdSlot(AdKind kind, string placement)
{
    readonly Dictionary<string, int> attempts = [];

    public AdKind Kind => kind;
    public string Placement => placement;
    public string AdId { get; private set; } = "";
    public bool IsLoaded { get; set; }

    /// <summary>Whether the last load returned no ad. No room is then reserved for the next one.</summary>
    public bool IsUnfilled { get; set; }

    /// <summary>Whether the loaded ad hasn't been shown yet.</summary>
    public bool IsNew { get; set; }
    public int Attempt => attempts.GetValueOrDefault(AdId);

    public void Request(string adId)
    {
        AdId = adId;
        attempts[adId] = Attempt + 1;
    }
}
