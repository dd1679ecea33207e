using duzero.sdk;
using Myapi;

public abstract partial class AbsMiniGame
{
    bool isReported;

    void ReportBegin()
    {
        if (levelManagerMiniGame is not { } manager || SDKManager.Instance.OrNull() is not { } services) return;
        isReported = true;
        services.onPlayGame(manager.currentLevel, LevelPassStatus.Play, "games", manager.LevelID, TypeDif.Normal);
    }

    void ReportEnd(LevelPassStatus end)
    {
        if (!isReported) return;
        isReported = false;
        SDKManager.Instance.OrNull()?.onEndGame(end, "games");
    }
}
