namespace duzero.sdk;

public sealed partial class SDKManager
{
    const string KeyMoreGames = "my_more_game_data_mem";
    const int MinUrlLength = 11;

    /// <summary>The developer's other games.</summary>
    public List<MoreGameOb> listMoreGame = [];

    public void loadMoreGame()
    {
        Log.Info("mysdk: sdkmanager loadMoreGame");
        foreach (var text in Prefs.GetString(KeyMoreGames).Split(';'))
        {
            var game = new MoreGameOb();
            if (game.fromString(text)) listMoreGame.Add(game);
        }
    }

    public void saveMoreGame()
    {
        Log.Info("mysdk: sdkmanager saveMoreGame");
        Prefs.SetString(KeyMoreGames, string.Join(';', listMoreGame));
    }

    /// <summary>Preloads the images and ads of the listed games.</summary>
    public void downMoreGame()
    {
        Log.Info("mysdk: sdkmanager downMoreGame");
        if (Prefs.GetString(PrefKeys.MoreGamesButton) is { Length: >= MinUrlLength } button) ImageLoader.loadImageTexture(button);
        foreach (var game in listMoreGame)
        {
            if (game.isStatic == 1) DownLoadUtil.downloadImg(game.playAbleAds, "");
            else if (game.playOnClient == 1) DownLoadUtil.downloadText(game.playAbleAds, "");
            ImageLoader.loadImageTexture(game.icon);
        }
    }
}
