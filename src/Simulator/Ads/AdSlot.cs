namespace Simulator;

/// <summary>What one plug-in object holds for an ad kind and a placement.</summary>
public sealed class AdSlot(AdKind kind, string placement)
{
    readonly Dictionary<string, int> attempts = [];

    public AdKind Kind => kind;
    public string Placement => placement;
    public string AdId { get; private set; } = "";
    public bool IsLoaded { get; set; }

    /// <summary>The last question brought no ad: no room is kept for the next.</summary>
    public bool IsBarren { get; set; }

    /// <summary>What is loaded hasn't been on the screen yet.</summary>
    public bool IsFresh { get; set; }
    public int Attempt => attempts.GetValueOrDefault(AdId);

    public void Ask(string adId)
    {
        AdId = adId;
        attempts[adId] = Attempt + 1;
    }
}
