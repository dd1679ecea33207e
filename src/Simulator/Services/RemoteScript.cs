using System.Text.Json;

namespace Simulator;

/// <summary>The "remote" member of the script.</summary>
public sealed class RemoteScript
{
    /// <summary>Remote settings that override those in simulator/remote-config.json; null removes one.</summary>
    public Dictionary<string, JsonElement> Values = [];

    /// <summary>"Success", or the status of a failed request.</summary>
    public string Answer = "Success";
    public double AnswerSeconds = 0.5;
}
