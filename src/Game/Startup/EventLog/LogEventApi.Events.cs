using System.Globalization;
using System.Text.Encodings.Web;
using duzero.sdk;

namespace Myapi;

public sealed partial class LogEventApi
{
    const string KeyAdCount = "gameResCountAds";

    public void logLogin() =>
        Send(MyEventLog.login, "logLogin:=", $$"""{"country":"{{Json(GameHelper.Instance.OrNull()?.countryCode)}}"}""");

    public void logLevel(int lv, string gameMode, TypeDif typeDif, LevelPassStatus passLevelStatus, int dua, string where) =>
        Send(MyEventLog.logLevel, "loglevel:=",
            $$"""{"level":{{lv}},"mode":"{{Json(gameMode)}}","levelDifficulty":"{{typeDif}}","duration":"{{dua}}","passLevelStatus":"{{passLevelStatus}}","where":"{{Json(where)}}"}""");

    /// <summary>Logs a purchase without the store's token, which stays on the device.</summary>
    public void logInApp(string productId, string transactionId, string purchaseToken, string currencyCode, float price, string where) =>
        Send(MyEventLog.logInApp, "loginapp:=",
            $$"""{"level":{{GameRes.LevelCommon()}},"productId":"{{Json(productId)}}","transactionId":"{{Json(transactionId)}}","purchaseToken":"purchaseToken","currencyCode":"{{Json(currencyCode)}}","price":{{price}},"where":"{{Json(where)}}"}""");

    public void logResource(int lv, string flowtype, string itemtype, int itemid, string currency, int amount, int vaB, int vaA,
        string des) =>
        Send(MyEventLog.logResource, "logresource:=",
            $$"""{"level":{{lv}},"flowType":"{{Json(flowtype)}}","itemType":"{{Json(itemtype)}}","itemId":{{itemid}},"currency":"{{Json(currency)}}","amount":{{amount}},"valueBefore":{{vaB}},"valueAfter":{{vaA}},"dictionaryDetail":"{{Json(des)}}"}""");

    public void logSessionMode(int lv, string mode, long startTime, long endTime, int duration) =>
        Send(MyEventLog.logSessionMode, "logsession:=",
            $$"""{"level":{{lv}},"mode":"{{Json(mode)}}","startTime":{{startTime}},"endTime":{{endTime}},"duration":{{duration}}}""");

    public void LogAds(AdsTypeLog typeLog, string where)
    {
        var count = Prefs.GetInt(KeyAdCount, 1);
        Send(MyEventLog.logAd, "logads:=",
            $$"""{"level":{{GameRes.LevelCommon()}},"typeAd":"{{typeLog}}","where":"{{Json(where)}}","count":{{count}}}""");
        Prefs.SetInt(KeyAdCount, count + 1);
    }

    void Send(MyEventLog eventLog, string prefix, FormattableString body)
    {
        var json = body.ToString(CultureInfo.InvariantCulture);
        SdkUtil.logd(prefix + json);
        LogEvent(eventLog, json);
    }

    static string Json(string? text) => JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(text ?? "");
}
