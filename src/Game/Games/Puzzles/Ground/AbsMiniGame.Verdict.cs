using Fazzle;

public abstract partial class AbsMiniGame
{
    const float SecondsToReplay = 2;

    /// <summary>The level was lost for good.</summary>
    public event Action? OnFailed;

    /// <summary>This attempt is won or lost.</summary>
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
        GuidingHand?.Retire();
        Rejoice();
        Frame.ShowWingameUI();
        levelManagerMiniGame?.OnWin();
    }

    /// <summary>Costs a heart of a timed level, which is then played again; without one left the game is over.</summary>
    protected virtual void OnLose()
    {
        pauseTime = true;
        var grey = Get<EventLose>();
        if (isHasTime && levelManagerMiniGame is { } manager)
        {
            manager.countPlayAgain--;
            timerUI!.UpdateHeart();
            if (manager.CheckPlayAgain())
            {
                grey?.Call();
                TouchController.CallLater(SecondsToReplay, manager.PlayAgainByHeart, this);
                return;
            }
        }
        isLose = true;
        Frame.ShowGameOverUI(grey);
        OnFailed?.Invoke();
    }
}
