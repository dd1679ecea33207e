using System.Text.Json;
using Platform;

namespace Simulator;

/// <summary>Reads the remote settings from an asset file, overridden by the player's script.</summary>
sealed class SimulatedRemoteConfig(SimulatedPhone phone) : IRemoteConfig
{
    const string Defaults = "simulator/remote-config";

    Dictionary<string, string> fetched = [], active = [];

    RemoteScript Script => phone.Script.Section<RemoteScript>("remote");

    public Task<string> Fetch()
    {
        var completion = new TaskCompletionSource<string>();
        phone.Replies.After(Script.AnswerSeconds, () =>
        {
            var status = Network.IsAvailable() ? Script.Answer : "Failure";
            if (status == "Success") fetched = Read();
            phone.Log.Write("event", "remote config", "fetched", [status]);
            completion.SetResult(status);
        });
        return completion.Task;
    }

    public Task Activate()
    {
        active = fetched;
        return Task.CompletedTask;
    }

    public string GetValue(string key) => active.GetValueOrDefault(key, "");

    Dictionary<string, string> Read()
    {
        var values = DataAssets.Load<Dictionary<string, JsonElement>>(Defaults).ToDictionary(static d => d.Key, static d => Text(d.Value));
        foreach (var (name, value) in Script.Values) values[name] = Text(value);
        return values;
    }

    static string Text(JsonElement value) => value.ValueKind switch
    {
        JsonValueKind.Null => "",
        JsonValueKind.String => value.GetString()!,
        // Drops any comments in the JSON.
        _ => Json.Write(value),
    };
}
