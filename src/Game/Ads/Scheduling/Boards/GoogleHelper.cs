using System.Numerics;

namespace duzero.sdk;

/// <summary>Boards of the main network; one at a time, all of one format.</summary>
public sealed class GoogleHelper : BaseAdCanvas
{
    /// <summary>Groups of ad unit ids.</summary>
    public List<string[]> listIds = [];

    public static GoogleHelper? Instance { get => field.OrNull(); private set; }
    public override AdCanvasType TypeAdCanvas => AdCanvasType.Google;
    protected override string DefaultPlacement => "cvgg_default";
    protected override int MaxBoards => 1;

    /// <summary>Parses groups separated by '#', with ids separated by ';'.</summary>
    public void initListIds(string slist) => listIds = [.. slist.Split('#').Select(group => group.Split(';'))];

    public override BaseAdCanvasObject? getAdsWithType(AdCanvasSize type, string placement, Vector2 pos, Vector3 forward,
        SceneObject? _target, int stateLookat, bool isFloowY) =>
        base.getAdsWithType(AdCanvasSize.Size6x5, placement, pos, forward, _target, stateLookat: 1, isFloowY);

    public void onclickGoogle() => BoardTapped("Google_onclick", clickBit: 16);

    public static bool PointInCameraView(Vector2 point, Camera camera)
    {
        var screenPoint = camera.ToScreen(point);
        return Is01(screenPoint.X / Screen.Width) && Is01(screenPoint.Y / Screen.Height);
    }

    static bool Is01(float a) => a is > 0 and < 1;

    protected override void OnCreate() => Instance = this;
    protected override void OnStart() => initListIds(Prefs.GetString(PrefKeys.ImmersiveAdIds, AdIdsConfig.AdmobImmirsive));

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
