using Fazzle;

public abstract partial class AbsMiniGame
{
    const float SecondsToReplay = 2;

    /// <summary>Raised when the level is lost for good.</summary>
    public event Action? OnFailed;

    /// <summary>Whether this attempt has been won or lost.</summary>
    public bool IsDecided { get; private set; }

    public void Win()
    {
        if (IsDecided) return;
        IsDecided = true;
        tries.End(Myapi.LevelPassStatus.Win);
        OnWin();
    }

    public void Lose()
    {
        if (IsDecided) return;
        IsDecided = true;
        tries.End(Myapi.LevelPassStatus.Lose);
        OnLose();
    }

    protected virtual void OnWin()
    {
        pauseTime = true;
        isStart = false;
        GuidingHand?.MarkLearned();
        Celebrate();
        Frame.ShowWingameUI();
        levelManagerMiniGame?.OnWin();
    }

    /// <summary>Spends a heart and replays a timed level. If no heart is left, or the level has no timer, the game is over.</summary>
    protected virtual void OnLose()
    {
        pauseTime = true;
        var loseEffect = GetOrNull<EventLose>();
        if (isHasTime && levelManagerMiniGame is { } manager)
        {
            manager.countPlayAgain--;
            timerUI!.UpdateHeart();
            if (manager.CheckPlayAgain())
            {
                loseEffect?.Call();
                TouchController.CallLater(SecondsToReplay, manager.PlayAgainByHeart, this);
                return;
            }
        }
        isLose = true;
        Frame.ShowGameOverUI(loseEffect);
        OnFailed?.Invoke();
    }
}
