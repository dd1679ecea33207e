using duzero.sdk;
using Myapi;

namespace PimbrelJump;

public sealed partial class GameManager
{
    const string ReportedName = "jump";
    const int OnlyLevel = 1;

    /// <summary>The service layer knows of a run that has not ended yet.</summary>
    bool isReported;

    void ReportStart()
    {
        isReported = true;
        SDKManager.Instance.OrNull()?.onPlayGame(OnlyLevel, LevelPassStatus.Play, "home", ReportedName, TypeDif.Normal);
    }

    void ReportEnd(LevelPassStatus status)
    {
        if (!isReported) return;
        isReported = false;
        SDKManager.Instance.OrNull()?.onEndGame(status, ReportedName);
    }
}
