namespace Simulator;

/// <summary>Detects when the player comes back to the game after a while; coming back from an ad doesn't count.</summary>
sealed class ReturnWatch : Component
{
    public required Action Returned;

    DateTimeOffset? leftAt;

    /// <summary>How long the player must have been away.</summary>
    public int SecondsAway { get; set; }

    public static ReturnWatch Start(Action returned)
    {
        var root = new SceneObject("ReturnWatch") { RunsWhileSuspended = true };
        root.KeepAcrossScenes();
        return root.Add(new ReturnWatch { Returned = returned });
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
        {
            if (!FullScreenAd.IsOpen) leftAt ??= Time.UtcNow;
        }
        else if (leftAt is { } since)
        {
            leftAt = null;
            if ((Time.UtcNow - since).TotalSeconds >= SecondsAway) Returned();
        }
    }
}
