namespace PimbrelJump;

// After a start, a pause or a revive, nothing can kill the hero before its first hop: the slices wait for that hop.
public sealed partial class GameManager
{
    /// <summary>Margin before the latest moment at which a hop still ends on the centre of a slice.</summary>
    const float SecondsToSpare = 0.03f;
    const float SendBackSeconds = 0.3f;

    /// <summary>Whether the hero has hopped since the run began to wait; a hop that a pause interrupted doesn't count.</summary>
    bool hasHopped;

    /// <summary>Whether the run is waiting for a hop that ends on a slice; until then, nothing can kill the hero.</summary>
    public bool awaitsHop { get; private set; }

    bool isHeld
    {
        get;
        set
        {
            field = value;
            hopHint.ActiveSelf = value;
        }
    }

    /// <summary>Whether the hero is climbing or the revive offer is counting down.</summary>
    public bool IsPlaying => (UIscoreInGame.ActiveSelf && !gameOver && PopupRoot.Top == null) || _heartAdsFill.Owner.IsActive;

    /// <summary>Stops waiting for a hop, and resumes the slices.</summary>
    public void StopWaiting()
    {
        awaitsHop = false;
        if (!isHeld) return;
        isHeld = false;
        foreach (var slice in SpawnFactory.Instance!.listCapertCurrent) slice.pauseMove?.Play();
    }

    /// <summary>Resumes the slices that wait for a hop; whether the next one has to wait is decided later.</summary>
    public void OnHop()
    {
        hasHopped = true;
        if (isHeld || hasTutorial) StopWaiting();
    }

    /// <summary>
    /// Stops the slices as the next one is about to reach the hero, unless the hero will land on it,
    /// so that a hop made too early is harmless, too.
    /// </summary>
    void HoldUnlessLanding()
    {
        if (!WillLandOn(SpawnCarpet.Instance!.listCarpet[^1])) Hold();
        else if (hasHopped) StopWaiting();
    }

    static bool WillLandOn(PimbrelCarpet slice) =>
        PimbrelMain.Instance!.isMoving && slice.ReachesHeroWithin(PimbrelMain.Instance.SecondsAboveSlice);

    void Hold()
    {
        isHeld = true;
        foreach (var slice in SpawnFactory.Instance!.listCapertCurrent)
        {
            slice.pauseMove?.Pause();
            slice.Reveal();
        }
    }

    /// <summary>Starts to wait for a hop; a slice that is already too near is sent back and comes again, except in the tutorial.</summary>
    public void AwaitHop()
    {
        awaitsHop = true;
        hasHopped = false;
        if (!IsStart || gameOver || isHeld || hasTutorial || !IsTimeToHop()) return;
        var slice = SpawnCarpet.Instance!.listCarpet[^1];
        if (!WillLandOn(slice)) slice.MoveBack(SendBackSeconds);
    }

    /// <summary>Returns whether it is time to hop onto the centre of the next slice, or already too late for that.</summary>
    public bool IsTimeToHop()
    {
        var hero = PimbrelMain.Instance!;
        return !isBoost && SpawnCarpet.Instance!.listCarpet is [.., { islife: true, isUpperFadeCarpet: false } slice]
            && slice.ReachesHeroWithin(hero.SecondsToClearSlice + SecondsToSpare + Time.Delta);
    }
}
