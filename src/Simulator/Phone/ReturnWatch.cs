namespace Simulator;

/// <summary>Notices when the player comes back to the game after a while; the end of an ad is no return.</summary>
sealed class ReturnWatch : Component
{
    Action returned = null!;
    DateTimeOffset? left;

    public int SecondsAway { get; set; }

    public static ReturnWatch Start(Action returned)
    {
        var root = new SceneObject("ReturnWatch") { RunsWhileSuspended = true };
        root.KeepAcrossScenes();
        return root.Add<ReturnWatch>(w => w.returned = returned);
    }

    protected override void OnPause(bool paused)
    {
        if (paused) left ??= FullScreenAd.IsUp ? null : Time.UtcNow;
        else if (left is { } since)
        {
            left = null;
            if ((Time.UtcNow - since).TotalSeconds >= SecondsAway) returned();
        }
    }
}
