/// <summary>Warns the player of a problem; by default, that the game can't reach its server.</summary>
public sealed class PopupNoConnectionCtr : Component
{
    const int MinTextLength = 6;

    public required Label title;
    public required Label msgtxt;

    /// <summary>Shows the given texts. A text that is too short is replaced by the default one.</summary>
    public void show(string ti, string msg)
    {
        title.SetPlainTextOr(ti, MinTextLength, "offline_title");
        msgtxt.SetPlainTextOr(msg, MinTextLength, "offline_text");
    }
}
