namespace duzero.sdk;

public sealed partial class FIRhelper
{
    /// <summary>The game to advertise in a native ad. Remote settings will name some; until then there is none.</summary>
    public PromoGameOb? getGame4Native(MyAdNativeOrient orient) => null;

    /// <summary>A native ad for a game was tapped.</summary>
    public void onclickNativePromo(PromoGameOb game)
    {
        logEvent("click_promont");
        if (game.link.Length > 10) GameHelper.Instance.OrNull()?.gotoLink(game.link);
        else GameHelper.Instance.OrNull()?.gotoStore(game.pkg);
    }
}
