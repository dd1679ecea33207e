namespace Simulator;

/// <summary>The "attribution" member of the script.</summary>
public sealed class AttributionScript
{
    /// <summary>What the service knows of the install; nothing for a player who came by himself.</summary>
    public Dictionary<string, string> Install = new() { ["af_status"] = "Organic" };

    /// <summary>The campaign in the link that opened the game; empty without one.</summary>
    public string Link = "";
    public double AnswerSeconds = 1;
}
