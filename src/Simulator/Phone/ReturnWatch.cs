namespace Simulator;

/// <summary>Detects when the player comes back to the game after a while; coming back from an ad doesn't count.</summary>
sealed class ReturnWatch : Component
{
    Action onReturned = null!;
    DateTimeOffset? left;

    public int SecondsAway { get; set; }

    public static ReturnWatch Start(Action onReturned)
    {
        var root = new SceneObject("ReturnWatch") { RunsWhileSuspended = true };
        root.KeepAcrossScenes();
        return root.Add(new ReturnWatch { onReturned = onReturned });
    }

    protected override void OnPause(bool paused)
    {
        if (paused)
        {
            left ??= FullScreenAd.IsOpen ? null : Time.UtcNow;
        }
        else if (left is { } since)
        {
            left = null;
            if ((Time.UtcNow - since).TotalSeconds >= SecondsAway) onReturned();
        }
    }
}
