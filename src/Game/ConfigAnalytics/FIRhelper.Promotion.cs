namespace duzero.sdk;

public sealed partial class FIRhelper
{
    /// <summary>The game to advertise in a native ad. Remote settings will name some; until then there is none.</summary>
    public PromoGameOb? getGame4Native(MyAdNativeOrient orient) => null;

    /// <summary>The game that the promotion button shows, or the one after it.</summary>
    public PromoGameOb? getGamePromo() => null;
    public PromoGameOb? nextGamePromo() => null;

    /// <summary>A game whose picture is on the device.</summary>
    public PromoGameOb? getGameHasIcon() => null;

    /// <summary>Up to some games for a list; null when there are none at all.</summary>
    public List<PromoGameOb>? getListGamePromo(int num) => null;

    /// <summary>A promotion button was tapped.</summary>
    public void onClickPromoGame(PromoGameOb game)
    {
        logEvent("click_promo");
        OpenPage(game);
    }

    /// <summary>A native ad for a game was tapped.</summary>
    public void onclickNativePromo(PromoGameOb game)
    {
        logEvent("click_promont");
        OpenPage(game);
    }

    static void OpenPage(PromoGameOb game)
    {
        if (game.link.Length > 10) GameHelper.Instance.OrNull()?.gotoLink(game.link);
        else GameHelper.Instance.OrNull()?.gotoStore(game.pkg);
    }
}
