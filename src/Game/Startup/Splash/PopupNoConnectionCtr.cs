/// <summary>Tells the player that the game can't reach its server.</summary>
public sealed class PopupNoConnectionCtr : Component
{
    const int ShortestText = 6;

    public Label title = null!;
    public Label msgtxt = null!;

    /// <summary>Shows the given texts, or the usual ones if they are too short.</summary>
    public void show(string ti, string msg)
    {
        title.SayAsIsOr(ti, ShortestText, "offline_title");
        msgtxt.SayAsIsOr(msg, ShortestText, "offline_text");
    }
}
