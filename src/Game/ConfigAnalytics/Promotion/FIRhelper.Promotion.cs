/*
 * Keeps the list of promoted games in step with the remote settings and handles taps on them.
 * parserPromo compares the remote list with the one from StoredGames and, when it stores a new
 * one, has getGamePromo choose again. Members and getGameObFromData are the two halves of the
 * storage format and must agree on their keys. A tap is recorded in the rotation of its placement
 * first, then a new game is chosen, and last the game's page opens.
 */
using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;
using MyJson;
using Platform;

namespace duzero.sdk;

// Promotes the developer's other games, as listed in the remote settings. The list is stored in the preferences, so that it is available
// right after the next start. Games that the player has tapped come after the others.
public sealed partial class FIRhelper
{
    const string KeyGames = "cf_game_promo", KeyVersion = "mem_ver_gamepromo";
    internal const string Campaign = "cross_promo_campaign";
    const int MinListLength = 11, MinImageLength = 4, PreloadedIcons = 5;
    const long ClickLifetime = time.MGTime.Day;

    /// <summary>
    /// The relaxed encoder leaves characters such as '&amp;' unescaped, so links stay readable in
    /// the preferences. The text is only meant to be decoded as JSON again, not to be placed in
    /// HTML.
    /// </summary>
    static readonly JsonSerializerOptions promoFormat = new() { Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping };

    /// <summary>Parameters that every promotion report must include.</summary>
    internal static Dictionary<string, string> PromotionParameters => new() { ["af_promo_appid"] = AppConfig.appid };

    /// <summary>Replaces the stored list if the remote one has a new game or a higher version.</summary>
    void parserPromo()
    {
        if (!Remote.Has("cf_game_promo_android", out _)) return;
        Log.Info("mysdk: fir cf_game_promo");
        var settings = Remote.Members("cf_game_promo_android");
        // A missing "ver" counts as 0, so it can't exceed a stored version of 0 or more.
        var version = settings.TryGetValue("ver", out var number) ? Remote.Int(number) : 0;
        if (Prefs.GetInt(KeyVersion) < version)
        {
            gamePromoCurr = null;
            Prefs.SetInt(KeyVersion, version);
            // The next ids may name games that the new list lacks. The recorded taps are kept, so
            // a game tapped before the update still counts as tapped.
            buttonRotation.Next = "";
            nativeRotation.Next = "";
            Prefs.SetString(KeyGames, "");
        }

        if (!settings.TryGetValue("games", out var list)) return;
        var games = Remote.List(list, "games").Select(game => getGameObFromData(Remote.Object(game, "a game"))).ToList();
        var stored = StoredGames() ?? [];
        // Games are compared by pkg only. With A and B stored, a remote list of A changes nothing,
        // while A and C replaces the whole list and drops B. An empty remote list also ends here.
        // After a version increase nothing is stored, so any game counts as new.
        if (games.TrueForAll(game => stored.Exists(other => other.pkg == game.pkg))) return;
        Prefs.SetString(KeyGames, JsonSerializer.Serialize(new { games = games.Select(Members) }, promoFormat));
        // getGamePromo returns the current choice as long as there is one, so it must be cleared
        // before choosing from the new list.
        gamePromoCurr = null;
        getGamePromo();
    }

    static Dictionary<string, string> Members(PromoGameOb game)
    {
        var members = new Dictionary<string, string>
        {
            ["name"] = game.name,
            ["pkg"] = game.pkg,
            ["appid"] = game.appid,
            ["icon"] = game.getImgs(),
            ["link"] = game.link,
        };
        // Shorter values are left out of the stored text; when it is read back, the absent member
        // reaches Remote.Text as null.
        if (game.imgH.Length >= MinImageLength) members["ad_h"] = game.imgH;
        if (game.imgV.Length >= MinImageLength) members["ad_v"] = game.imgV;
        members["des"] = game.des;
        return members;
    }

    static PromoGameOb getGameObFromData(Dictionary<string, object?> data)
    {
        var game = new PromoGameOb
        {
            pkg = RequiredText(data, "pkg"),
            name = RequiredText(data, "name"),
            appid = RequiredText(data, "appid"),
            link = RequiredText(data, "link"),
            des = RequiredText(data, "des"),
            imgH = Remote.Text(data.GetValueOrDefault("ad_h")),
            imgV = Remote.Text(data.GetValueOrDefault("ad_v")),
        };
        // setImg also splits the comma-separated URLs into listImgs, which getImg reads; setting
        // icons alone would leave that list empty.
        game.setImg(RequiredText(data, "icon"));
        return game;
    }

    /// <summary>Returns the stored list, or null if there is none. An unreadable one is deleted.</summary>
    static List<PromoGameOb>? StoredGames()
    {
        // A cleared list is shorter than the minimum and gives null. Each call decodes the text
        // anew and returns new objects, so compare games from different calls by pkg or name, not
        // by reference.
        if (Prefs.GetString(KeyGames) is not { Length: >= MinListLength } text) return null;
        try
        {
            var games = Remote.Object(JsonDecoder.DecodeText(text), KeyGames).GetValueOrDefault("games");
            return Remote.List(games, KeyGames).ConvertAll(game => getGameObFromData(Remote.Object(game, "a game")));
        }
        catch (FormatException e)
        {
            Log.Warn("mysdk: fir invalid stored game list: " + e.Message);
            // Later calls then stop at the length check, and parserPromo sees the remote games as
            // new and stores them again.
            Prefs.SetString(KeyGames, "");
            return null;
        }
    }

    public void onClickPromoGame(PromoGameOb? game)
    {
        if (game == null) return;
        // The tap must be recorded before the next game is chosen, because getGamePromo skips
        // tapped games. If the tapped game isn't the current one, the current choice stays.
        RecordClick(game, buttonRotation, "click_promo");
        if (gamePromoCurr == null || gamePromoCurr.name == game.name) nextGamePromo();
        OpenPage(game);
    }

    public void onclickNativePromo(PromoGameOb? game)
    {
        if (game == null) return;
        RecordClick(game, nativeRotation, "click_promont");
        // nextPromo4Native clears the choice first, which also gets past the period in which
        // getGame4Native repeats the same game. It asks for a horizontal image.
        if (gameNtPromoCurr == null || gameNtPromoCurr.name == game.name) nextPromo4Native();
        OpenPage(game);
    }

    static void RecordClick(PromoGameOb game, PromoRotation rotation, string eventName)
    {
        // The rotation identifies the game by pkg, the attribution service by appid.
        rotation.Click(game);
        logEvent(eventName);
        Attribution.Service.FollowPromotion(game.appid, Campaign, PromotionParameters);
    }

    static void OpenPage(PromoGameOb game)
    {
        if (game.link.Length >= MinLinkLength) GameHelper.Instance?.gotoLink(game.link);
        else GameHelper.Instance?.gotoStore(game.pkg);
    }

    /// <summary>Removes taps older than a day, so that their games are offered again.</summary>
    static void checkOvertimePromoClick()
    {
        if (buttonRotation.Clicks == "") return;
        var now = GameHelper.CurrentTimeMilisReal();
        // Click puts ';' before each entry, so ";a,100;b,200" splits into an empty part, "a,100"
        // and "b,200"; the length check drops the empty one.
        var clicks = buttonRotation.Clicks.Split(';').Select(entry => entry.Split(',')).Where(entry => entry.Length == 2).ToList();
        var recent = clicks.FindAll(entry => !IsExpired(entry[1]));
        // Written only when a tap has expired. The joined text has no leading ';', which IsClicked
        // makes up for by adding one.
        if (recent.Count < clicks.Count) buttonRotation.Clicks = string.Join(';', recent.Select(entry => string.Join(',', entry)));

        // An entry whose time can't be parsed doesn't expire and is kept.
        bool IsExpired(string time) =>
            long.TryParse(time, CultureInfo.InvariantCulture, out var clicked) && now - clicked > ClickLifetime;
    }
}
