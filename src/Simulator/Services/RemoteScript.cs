using System.Text.Json;

namespace Simulator;

/// <summary>The "remote" member of the script.</summary>
public sealed class RemoteScript
{
    /// <summary>Remote settings that take the place of those in simulator/remote-config.json; null takes one away.</summary>
    public Dictionary<string, JsonElement> Values = [];

    /// <summary>"Success", or how the request ends instead.</summary>
    public string Answer = "Success";
    public double AnswerSeconds = 0.5;
}
