using Myapi;

// Time, drops and the line that no fruit may reach.
public partial class AdventureMode
{
    const float WarningBand = 0.5f, ContinueGrace = 3, ReturnGrace = 1, Stillness = 0.15f, LongestWait = 4;

    /// <summary>A fruit reached the line.</summary>
    public bool hitGameoverLine;

    /// <summary>The one continue of this level was used.</summary>
    public bool revived;

    float secondsAfterLastDrop;

    /// <summary>For these seconds neither a fruit at the line nor the clock ends the level.</summary>
    float graceLeft;

    /// <summary>After a paid continue the clock and the grace stand still until the player is back.</summary>
    bool waitsForTouch;

    public override void GoOn() => graceLeft = MathF.Max(graceLeft, ReturnGrace);

    void HandleTimeCount()
    {
        if (isFinished || !isStarted || isUsingBooster) return;
        if (hasMoveCount && moveCount <= 0) WaitForLastDrop();
        if (!timeLimit || isFinished || waitsForTouch) return;
        levelTimer -= Time.Delta;
        levelModeScreen.UpdateTimeRemaining(levelTimer, orginalLevelTimer);
        if (levelTimer <= 0 && graceLeft <= 0) OnLose();
    }

    /// <summary>The last fruit may still win the level: it is over when the jar lies still and nothing flies any more.</summary>
    void WaitForLastDrop()
    {
        secondsAfterLastDrop += Time.Delta;
        DropBrokenMerges();
        var isBusy = merging.Count > 0 || flyingFruit.Values.Sum() + flyingItems.Values.Sum() > 0 || secondsAfterLastDrop < DropPause + MergeTime;
        if (isBusy || secondsAfterLastDrop < LongestWait && _listFruit.Exists(static f => f.Exists() && f.rb2d.Velocity.Length() > Stillness)) return;
        OnLose();
    }

    /// <summary>A merge that lost one of its fruits never finishes, and the level would wait for it for ever.</summary>
    void DropBrokenMerges() => merging.RemoveAll(static pair =>
    {
        if (pair.Upper.Exists() && pair.Lower.Exists()) return false;
        pair.Upper.OrNull()?.Owner.Destroy();
        pair.Lower.OrNull()?.Owner.Destroy();
        return true;
    });

    void CheckLose()
    {
        if (isFinished || hitGameoverLine || shaking || dragFruit) return;
        if (Finger is { Phase: TouchPhase.Began }) waitsForTouch = false;
        if (!isUsingBooster && !waitsForTouch) graceLeft -= Time.Delta;
        var line = deadLine.Position.Y;
        var isNear = false;
        foreach (var fruit in _listFruit)
        {
            if (!fruit.Exists() || !fruit.hasContacted || fruit.dropTimer > Time.Now) continue;
            var height = fruit.position.Y;
            isNear |= height >= line - WarningBand;
            if (height < line || graceLeft > 0) continue;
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

    /// <summary>The one way to lose; what it was decides which way on is offered.</summary>
    public void OnLose()
    {
        if (isFinished) return;
        isFinished = true;
        CallOffBooster();
        var ui = UIManager.Instance!;
        var isOutOfTime = timeLimit && levelTimer <= 0;
        // Nobody pays to go on with nothing left to drop.
        var isOutOfDrops = hasMoveCount && moveCount <= 0;
        if (revived || isOutOfDrops || !hitGameoverLine && !isOutOfTime) ShowLose(hitGameoverLine);
        else if (hitGameoverLine) ui.ShowPopup<UIContinue>().Setup(answer => Answer(answer, seconds: 0));
        else ui.ShowPopup<UIBuyMorePopup>().Setup(0, answer => Answer(answer, SecondsFor(answer)));
    }

    static int SecondsFor(int answer) => answer switch
    {
        1 => ConfigManager.Instance!.BonusTimeSystem.ticketTimeRevive,
        2 => ConfigManager.Instance!.BonusTimeSystem.adTimeRevive,
        _ => 0,
    };

    /// <summary>0 gives up; anything else was paid for.</summary>
    void Answer(int answer, int seconds)
    {
        if (!IsCurrent) return;
        // The last goal may have arrived while the player was asked.
        isFinished = false;
        IfMissionComplete();
        if (isFinished) return;
        if (answer == 0)
        {
            isFinished = true;
            ShowLose(hitGameoverLine);
            return;
        }
        revived = true;
        levelTimer += seconds;
        hitGameoverLine = false;
        (graceLeft, waitsForTouch) = (ContinueGrace, true);
        if (timeLimit) levelModeScreen.UpdateTimeRemaining(levelTimer, orginalLevelTimer);
        MergeTouching();
    }

    /// <summary>Touches are told only when they begin, and none counted while the level was over.</summary>
    void MergeTouching()
    {
        const float reach = 0.03f;
        var fruits = ListFruit;
        foreach (var one in fruits)
        foreach (var other in fruits)
            if (one != other && one.fruitType == other.fruitType && !one.inIce && !other.inIce && Vector2.Distance(one.position, other.position) < one.Radius() + other.Radius() + reach)
                CollisionBetweenFruitsCallback(one, other);
    }

    void ShowLose(bool isGameOver)
    {
        revived = false;
        var reason = isGameOver ? "hit game over line" : timeLimit && levelTimer <= 0 ? "Out of time" : "Out of moves";
        tries.End(LevelPassStatus.Lose);
        levelModeScreen.OnGameOver();
        UIManager.Instance!.ShowScreen<UIADLoseScreen>().SetUp(score, () => TrackingController.OnEndGame(false, reason));
    }

    /// <summary>False once the player has left, when a popup that closes late still answers.</summary>
    bool IsCurrent => GameManager.Instance?.currentMode == this;
}
