namespace duzero.sdk;

/// <summary>Offers a newer version and opens its page. A forced update can't be closed.</summary>
public sealed class UpdateGameController : Component
{
    const int Optional = 1, Forced = 2;
    const int MinTextLength = 4;

    public required Label txtTitle, txtDes;
    public required SceneObject btClose;

    public int statusUpdate { get; private set; }
    public string gameidUpdate { get; private set; } = "";

    /// <summary>A page to open instead of the store's; may be empty.</summary>
    public string linkUpdate { get; private set; } = "";

    public void showUpdate(int verup, int status, string gameid, string link, string title, string des)
    {
        if (verup <= AppConfig.verapp) return;
        btClose.ActiveSelf = status != Forced;
        Owner.Parent!.ActiveSelf = true;
        Owner.ActiveSelf = true;
        txtTitle.SetPlainTextOr(title, MinTextLength, "update_title");
        txtDes.SetPlainTextOr(des, MinTextLength, "update_text");
        statusUpdate = status;
        gameidUpdate = gameid;
        linkUpdate = link;
    }

    public void onClickUpdate()
    {
        if (statusUpdate == Optional) onclickClose();
        if (linkUpdate.Length >= MinTextLength) GameHelper.Instance?.gotoLink(linkUpdate);
        else GameHelper.Instance?.gotoStore(gameidUpdate);
    }

    public void onclickClose()
    {
        Owner.ActiveSelf = false;
        Owner.Parent!.ActiveSelf = false;
    }
}
