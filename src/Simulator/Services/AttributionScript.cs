namespace Simulator;

/// <summary>The "attribution" member of the script.</summary>
public sealed class AttributionScript
{
    /// <summary>Data that the service reports about the install. By default, the player came without a campaign.</summary>
    public Dictionary<string, string> Install = new() { ["af_status"] = "Organic" };

    /// <summary>The campaign in the link that opened the game; empty without one.</summary>
    public string Link = "";
    public double AnswerSeconds = 1;
}
