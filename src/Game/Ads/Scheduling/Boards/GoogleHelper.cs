namespace duzero.sdk;

/// <summary>Boards of the main network; one at a time.</summary>
public sealed class GoogleHelper : BaseAdCanvas
{
    public static GoogleHelper? Instance { get; private set; }

    /// <summary>Groups of ad unit ids.</summary>
    public List<string[]> listIds = [];

    public override AdCanvasType TypeAdCanvas => AdCanvasType.Google;
    protected override int MostBoards => 1;
    protected override int ClickBit => 16;

    /// <summary>Groups joined by '#', their ids by ';'.</summary>
    public void initListIds(string slist) => listIds = [.. slist.Split('#').Select(group => group.Split(';'))];

    protected override void OnCreate() => Instance = this;
    protected override void OnStart() => initListIds(Prefs.GetString("mem_list_immirsive", AdIdsConfig.AdmobImmirsive));

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
