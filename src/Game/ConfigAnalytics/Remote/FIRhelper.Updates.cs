using time;

namespace duzero.sdk;

// Remote settings for update offers, and for the list of the developer's other games.
public sealed partial class FIRhelper
{
    const int Optional = 1, MinIdLength = 4, MinLinkLength = 11;

    /// <summary>Minutes until an optional update is offered again.</summary>
    const int OfferInterval = 1800;

    void parserUpdateGame()
    {
        if (!Remote.Has("cf_game_update_android", out _)) return;
        var settings = Remote.Members("cf_game_update_android");
        var status = Remote.Int(settings.GetValueOrDefault("status"));
        var version = Remote.Int(settings.GetValueOrDefault("version"));
        var days = settings.TryGetValue("day", out var day) ? Remote.Int(day) : 0;
        var game = ReadText("gameid", AppConfig.appid);
        var link = ReadText("link");
        var title = ReadText("title");
        var description = ReadText("des");

        // Stored only once all are valid: the next start would otherwise offer an update without its text.
        Prefs.SetInt("update_ver", version);
        Prefs.SetInt("update_status", status);
        Prefs.SetInt("update_day_cf", days);
        Prefs.SetString("update_gameid", game);
        Prefs.SetString("update_link", link);
        Prefs.SetString("update_title", title);
        Prefs.SetString("update_des", description);
        checkUpdate();

        string ReadText(string key, string fallback = "") => settings.TryGetValue(key, out var value) ? Remote.Text(value) : fallback;
    }

    /// <summary>Offers a newer version: an optional one once in a while, any other at every start.</summary>
    void checkUpdate()
    {
        var version = Prefs.GetInt("update_ver", AppConfig.verapp);
        var status = Prefs.GetInt("update_status");
        var game = Prefs.GetString("update_gameid", AppConfig.appid);
        var link = Prefs.GetString("update_link");

        if (DaysSinceInstall() < Prefs.GetInt("update_day_cf") || version <= AppConfig.verapp || status == 0) return;
        var minutes = (int)(GameHelper.CurrentTimeMilisReal() / MGTime.Minute);
        var wasOffered = Prefs.GetInt("update_ver_show") >= AppConfig.verapp;
        if (status == Optional && wasOffered && minutes - Prefs.GetInt("update_memtime_show") <= OfferInterval) return;
        if (game.Length < MinIdLength && link.Length < MinLinkLength) return;

        SDKManager.Instance?.showUpdate(version, status, game, link, Prefs.GetString("update_title"), Prefs.GetString("update_des"));
        if (status != Optional) return;
        Prefs.SetInt("update_status", 0);
        Prefs.SetInt("update_ver_show", AppConfig.verapp);
        Prefs.SetInt("update_memtime_show", minutes);
    }

    static int DaysSinceInstall()
    {
        var today = Time.LocalNow.Year * 365 + Time.LocalNow.DayOfYear;
        var installed = Prefs.GetInt("update_day_install", -1);
        if (installed >= 0) return today - installed;
        Prefs.SetInt("update_day_install", today);
        return 0;
    }

    static void parserMoregame()
    {
        if (!Remote.Has("cf_more_game_android", out _)) return;
        var settings = Remote.Members("cf_more_game_android");
        var id = Remote.Int(settings.GetValueOrDefault("id"));
        var storedId = Prefs.GetInt("my_more_game_id_mem");
        Log.Info($"mysdk: fir parserMoregame idcf={id}, idmem={storedId}");
        if (storedId >= id) return;

        var manager = SDKManager.Instance!;
        if (settings.TryGetValue("btMore", out var button)) Prefs.SetString(PrefKeys.MoreGamesButton, Remote.Text(button));
        if (settings.TryGetValue("games", out var games))
        {
            manager.listMoreGame = [.. Remote.List(games, "games").Select(game => OtherGame(Remote.Object(game, "a game")))];
            manager.saveMoreGame();
            manager.downMoreGame();
        }
        else
        {
            manager.listMoreGame.Clear();
        }
        Prefs.SetInt("my_more_game_id_mem", id);
    }

    static MoreGameOb OtherGame(Dictionary<string, object?> game) => new()
    {
        gameName = RequiredText(game, "name"),
        icon = RequiredText(game, "icon"),
        gameId = RequiredText(game, "gameId"),
        playAbleAds = RequiredText(game, "playAbleAds"),
        isStatic = Remote.Int(game.GetValueOrDefault("isStatic")),
        linkStore = RequiredText(game, "linkStore"),
    };

    static string RequiredText(Dictionary<string, object?> members, string key) =>
        members.TryGetValue(key, out var value) ? Remote.Text(value) : throw new FormatException($"a game has no \"{key}\"");
}
