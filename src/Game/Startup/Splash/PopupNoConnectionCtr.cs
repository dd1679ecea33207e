/// <summary>Tells the player that the game can't reach its server.</summary>
public sealed class PopupNoConnectionCtr : Component
{
    const int ShortestText = 6;

    public Label title = null!;
    public Label msgtxt = null!;

    /// <summary>Shows the texts, or the usual ones in place of very short ones.</summary>
    public void show(string ti, string msg)
    {
        Owner.FillParent();
        Say(title, ti, "offline_title");
        Say(msgtxt, msg, "offline_text");
    }

    static void Say(Label label, string text, string usual)
    {
        if (string.IsNullOrEmpty(text) || text.Length < ShortestText) label.Say(usual);
        else label.Text = text;
    }
}
