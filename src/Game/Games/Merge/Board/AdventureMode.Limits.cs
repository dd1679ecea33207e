using Myapi;

// Time, drops and the line that no fruit may reach.
public sealed partial class AdventureMode
{
    const float WarningDistance = 0.5f, ContinueGrace = 3, ReturnGrace = 1, RestSpeed = 0.15f, MaxSettleTime = 4;

    public bool hitGameoverLine;

    /// <summary>Whether the level's only continue has been used.</summary>
    public bool revived;

    /// <summary>Seconds since the last merge, counted once no drops are left.</summary>
    float settleTimer;

    /// <summary>Number of keys and point labels still in flight.</summary>
    int pendingFlights;

    /// <summary>The open offer to pay for a continue. Until the player answers, a goal that lands can still win the level.</summary>
    PopupUI? offer;

    /// <summary>Seconds left in which neither a fruit at the line nor the clock can end the level.</summary>
    float graceTimer;

    /// <summary>After a paid continue, the clock and the grace period wait for the player's next touch.</summary>
    bool isWaitingForTouch;

    bool IsOver => isFinished && offer == null;

    /// <summary>Whether the player is still in this level. A popup that closes late may run its callback after they have left.</summary>
    bool IsCurrent => GameManager.Instance?.currentMode == this;

    public override void StartGracePeriod()
    {
        graceTimer = MathF.Max(graceTimer, ReturnGrace);
        IfMissionComplete();
    }

    void HandleTimeCount()
    {
        if (isFinished || !isStarted || isUsingBooster) return;
        if (hasMoveCount && moveCount <= 0) WaitForLastDrop();
        if (!timeLimit || isFinished || isWaitingForTouch) return;
        levelTimer = MathF.Max(levelTimer - Time.Delta, 0);
        levelModeScreen.UpdateTimeRemaining(levelTimer, orginalLevelTimer);
        if (levelTimer <= 0 && graceTimer <= 0) OnLose();
    }

    /// <summary>Loses the level once the jar is at rest and everything has been counted, as the last fruit may still win it.</summary>
    void WaitForLastDrop()
    {
        RemoveBrokenMerges();
        // Pending progress moves nothing in the jar, so both waits run at the same time.
        settleTimer = IsMerging() ? 0 : settleTimer + Time.Delta;
        if (IsProgressPending() || settleTimer < DropPause + MergeTime) return;
        if (settleTimer < MaxSettleTime && _listFruit.Exists(IsMoving)) return;
        IfMissionComplete();
        OnLose();
    }

    static bool IsMoving(Fruit fruit) => fruit.Exists() && fruit.rb2d.Velocity.Length() > RestSpeed;

    bool IsMerging() => merging.Count > 0 || _listFruit.Exists(IsSwallowed);

    bool IsProgressPending() => pendingFlights > 0 || flyingFruit.Values.Sum() + flyingItems.Values.Sum() + PendingBonus > 0;

    /// <summary>Returns whether a cup is swallowing the fruit. Merging fruits are marked the same way, but have left the list.</summary>
    static bool IsSwallowed(Fruit fruit) => fruit.Exists() && fruit.hasCollided;

    /// <summary>Removes merges that have lost a fruit. They would never finish, and the level would wait for them forever.</summary>
    void RemoveBrokenMerges() => merging.RemoveAll(static pair =>
    {
        if (pair.Upper.Exists() && pair.Lower.Exists()) return false;
        pair.Upper.OrNull()?.Owner.Destroy();
        pair.Lower.OrNull()?.Owner.Destroy();
        return true;
    });

    void CheckLose()
    {
        if (isFinished || hitGameoverLine || shaking || dragFruit) return;
        if (Finger is { Phase: TouchPhase.Began }) isWaitingForTouch = false;
        if (!isUsingBooster && !isWaitingForTouch) graceTimer -= Time.Delta;

        var line = deadLine.Position.Y;
        var isNear = false;
        foreach (var fruit in _listFruit)
        {
            if (!fruit.Exists() || !fruit.hasContacted || fruit.dropTimer > Time.Now) continue;
            var height = fruit.position.Y;
            isNear |= height >= line - WarningDistance;
            if (height < line || graceTimer > 0) continue;
            hitGameoverLine = true;
            OnLose();
            break;
        }
        deadLine.ActiveSelf = isNear;
    }

    public void CheckMoveCount(int moveCount)
    {
        if (moveCount == 0) OnLose();
    }

    /// <summary>Loses the level, or first offers a continue that suits the cause.</summary>
    public void OnLose()
    {
        if (isFinished || IsWinCertain()) return;
        isFinished = true;
        CancelBooster();

        var times = ConfigManager.Instance!.BonusTimeSystem;
        var isTimeOffered = times.ticketTimeRevive > 0 || times.adTimeRevive > 0;
        var canBuyTime = timeLimit && levelTimer <= 0 && isTimeOffered;
        // Nobody would pay to continue with nothing left to drop.
        var isOutOfDrops = hasMoveCount && moveCount <= 0;
        if (revived || isOutOfDrops || (!hitGameoverLine && !canBuyTime)) ShowLose(hitGameoverLine);
        else if (hitGameoverLine) ShowOffer<UIContinue>().Setup(answer => OnAnswer(answer, seconds: 0));
        else ShowOffer<UIBuyMorePopup>().Setup(type: 0, answer => OnAnswer(answer, SecondsFor(answer)));
    }

    /// <summary>Closes an open offer once the win is certain, so that nobody pays for it.</summary>
    void DismissOffer()
    {
        if (offer == null) return;
        offer.Dismiss();
        offer = null;
        ContinueLevel(seconds: 0);
        levelModeScreen.StopWarning();
    }

    T ShowOffer<T>() where T : PopupUI
    {
        var popup = UIManager.Instance!.ShowPopup<T>();
        offer = popup;
        return popup;
    }

    /// <summary>Returns the extra seconds for an answer to <see cref="UIBuyMorePopup"/>.</summary>
    static int SecondsFor(int answer) => answer switch
    {
        1 => ConfigManager.Instance!.BonusTimeSystem.ticketTimeRevive,
        2 => ConfigManager.Instance!.BonusTimeSystem.adTimeRevive,
        _ => 0,
    };

    /// <summary>Handles the player's answer: 0 to give up, anything else for a paid continue.</summary>
    void OnAnswer(int answer, int seconds)
    {
        if (!IsCurrent) return;
        offer = null;
        if (answer == 0) ShowLose(hitGameoverLine);
        else ContinueLevel(seconds);
    }

    void ContinueLevel(int seconds)
    {
        revived = true;
        levelTimer += seconds;
        isFinished = false;
        hitGameoverLine = false;
        graceTimer = ContinueGrace;
        isWaitingForTouch = true;
        if (timeLimit) levelModeScreen.UpdateTimeRemaining(levelTimer, orginalLevelTimer);
    }

    void ShowLose(bool isGameOver)
    {
        revived = false;
        var reason = timeLimit && levelTimer <= 0 ? "Out of time" : "Out of moves";
        if (isGameOver) reason = "hit game over line";
        tries.End(LevelPassStatus.Lose);
        levelModeScreen.OnGameOver();
        UIManager.Instance!.ShowScreen<UIADLoseScreen>().SetUp(score, () => TrackingController.OnEndGame(isWin: false, reason));
    }
}
