using Simulator;

namespace Game.Tests;

/// <summary>The whole game with scripted ad plug-ins.</summary>
static class ScriptedAds
{
    /// <summary>Starts the whole game without its servers, and plays it for some seconds.</summary>
    /// <param name="rules">The ad plug-ins' rules as JSON, without the brackets around them.</param>
    public static HeadlessHost StartGame(string rules, float seconds)
    {
        var host = new HeadlessHost(Simulation.Setup);
        DataFolder.WriteText("simulator.json", $$"""{ "remote": { "answer": "Failure" }, "ads": { "rules": [{{rules}}] } }""");
        host.Run(seconds);
        return host;
    }
}
