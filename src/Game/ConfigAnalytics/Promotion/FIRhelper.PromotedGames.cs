namespace duzero.sdk;

// Chooses the promoted game for a button, a list or a native ad.
public sealed partial class FIRhelper
{
    const string KeyListStart = "mem_idx_promo_ed";

    /// <summary>Milliseconds after the first request for a native ad in which every request returns the same game.</summary>
    const long NativeDuration = 10_000;

    static readonly PromoRotation buttonRotation = new("mem_game_promo_click", "mem_game_will_promo");
    static readonly PromoRotation nativeRotation = new("mem_game_ntpromo_click", "mem_game_will_ntpromo");

    PromoGameOb? gamePromoCurr, gameNtPromoCurr;

    /// <summary>Time of the first request for a native ad, in Unix milliseconds; -1 before that.</summary>
    long tMemPromo4Native = -1;

    /// <summary>Returns the game for the promotion button, skipping those that were tapped.</summary>
    public PromoGameOb? getGamePromo()
    {
        if (gamePromoCurr != null) return gamePromoCurr;
        if (StoredGames() is not { Count: > 0 } games) return null;
        var unclicked = games.FindAll(game => !buttonRotation.IsClicked(game));
        gamePromoCurr = unclicked.Find(buttonRotation.IsNext);
        if (gamePromoCurr == null) gamePromoCurr = unclicked.FirstOrDefault();
        else if (games.Count >= 2) buttonRotation.Next = unclicked[(unclicked.IndexOf(gamePromoCurr) + 1) % unclicked.Count].pkg;
        if (gamePromoCurr != null) downLoadIconPromoGame(games, gamePromoCurr.pkg);
        return gamePromoCurr;
    }

    public PromoGameOb? nextGamePromo()
    {
        gamePromoCurr = null;
        return getGamePromo();
    }

    /// <summary>Returns a game whose icon is cached, preferably one that wasn't tapped.</summary>
    public PromoGameOb? getGameHasIcon()
    {
        var ready = StoredGames()?.FindAll(game => DownLoadUtil.IsCached(ImageLoader.url2nameData(game.getImg(0), 1))) ?? [];
        return ready.Find(game => !buttonRotation.IsClicked(game)) ?? ready.FirstOrDefault();
    }

    /// <summary>
    /// Returns up to <paramref name="num"/> games for a list, or null if none are stored. The next call continues after them.
    /// </summary>
    public List<PromoGameOb>? getListGamePromo(int num)
    {
        if (StoredGames() is not { } games) return null;
        var start = Prefs.GetInt(KeyListStart);
        if (start < 0 || start >= games.Count) start = 0;
        Log.Info("mysdk: fir getListGamePromo idxproed=" + start);
        var selected = new List<PromoGameOb>();
        var clicked = new List<PromoGameOb>();
        var visited = 0;
        for (; visited < games.Count && selected.Count < num; visited++)
        {
            var game = games[(start + visited) % games.Count];
            if (buttonRotation.IsClicked(game)) clicked.Add(game);
            else selected.Add(game);
        }
        if (games.Count > 0) Prefs.SetInt(KeyListStart, (start + visited) % games.Count);
        selected.AddRange(clicked.Take(num - selected.Count));
        if (selected.Count > 0) downLoadIconPromoGame(games, selected[^1].pkg);
        return selected;
    }

    /// <summary>Returns the game for a native ad of this orientation. Once all were tapped, the rotation starts over.</summary>
    public PromoGameOb? getGame4Native(MyAdNativeOrient orient)
    {
        var now = SdkUtil.CurrentTimeMilis();
        if (tMemPromo4Native < 0) tMemPromo4Native = now;
        if (gameNtPromoCurr != null && now - tMemPromo4Native < NativeDuration) return gameNtPromoCurr;
        if (StoredGames() is not { } games) return gameNtPromoCurr;

        var matching = games.FindAll(game => (orient == MyAdNativeOrient.Vertical ? game.imgV : game.imgH) != "");
        var unclicked = matching.FindAll(game => !nativeRotation.IsClicked(game));
        gameNtPromoCurr = unclicked.Find(nativeRotation.IsNext) ?? unclicked.FirstOrDefault() ?? matching.FirstOrDefault();
        if (unclicked.Count == 0) nativeRotation.Reset();
        if (gameNtPromoCurr != null) nativeRotation.Next = games[(games.IndexOf(gameNtPromoCurr) + 1) % games.Count].pkg;
        return gameNtPromoCurr;
    }

    public PromoGameOb? nextPromo4Native()
    {
        gameNtPromoCurr = null;
        return getGame4Native(MyAdNativeOrient.Horizontal);
    }

    /// <summary>Preloads the icons of a game and of the next few in the list.</summary>
    static void downLoadIconPromoGame(List<PromoGameOb> games, string pkgstart)
    {
        var start = Math.Max(0, games.FindIndex(game => game.pkg == pkgstart));
        for (var i = 0; i < Math.Min(PreloadedIcons, games.Count); i++)
        {
            var icon = games[(start + i) % games.Count].getImg(0);
            if (!DownLoadUtil.IsCached(ImageLoader.url2nameData(icon, 1))) ImageLoader.loadImageTexture(icon);
        }
    }
}
