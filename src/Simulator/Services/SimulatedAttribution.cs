using System.Text.Json;
using Platform;

namespace Simulator;

/// <summary>Reports where the player came from, as scripted, and logs what the game sends.</summary>
sealed class SimulatedAttribution(SimulatedPhone phone) : IAttribution
{
    const string Name = "attribution";

    public event Action<string>? ConversionData;
    public event Action<string>? ConversionFailed;
    public event Action<string, IReadOnlyDictionary<string, object?>>? DeepLink;

    AttributionScript Script => phone.Script.Section<AttributionScript>(Name);

    public void Start()
    {
        phone.Log.Write("call", Name, nameof(Start), []);
        phone.Replies.OnGameThread(Script.AnswerSeconds, ReportInstall);
    }

    public void LogEvent(string name, IReadOnlyDictionary<string, string> parameters) =>
        phone.Log.Write("call", Name, nameof(LogEvent), [name, parameters]);

    public void LogAdRevenue(string network, long mediation, string currency, double revenue,
        IReadOnlyDictionary<string, string> parameters) =>
        phone.Log.Write("call", Name, nameof(LogAdRevenue), [network, mediation, currency, revenue, parameters]);

    public void RecordPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters) =>
        phone.Log.Write("call", Name, nameof(RecordPromotion), [appId, campaign, parameters]);

    public void FollowPromotion(string appId, string campaign, IReadOnlyDictionary<string, string> parameters) =>
        phone.Log.Write("call", Name, nameof(FollowPromotion), [appId, campaign, parameters]);

    void ReportInstall()
    {
        if (!Network.IsAvailable())
        {
            ConversionFailed?.Invoke("no network");
            return;
        }
        var install = JsonSerializer.Serialize(Script.Install);
        phone.Log.Write("event", Name, "install", [install]);
        ConversionData?.Invoke(install);

        if (Script.Link == "") return;
        phone.Log.Write("event", Name, "link", [Script.Link]);
        DeepLink?.Invoke("FOUND", new Dictionary<string, object?> { ["deep_link_value"] = Script.Link });
    }
}
