namespace PimbrelMain;

/// <summary>The overlay between the hub and a game, with a bar that runs full.</summary>
public sealed class Loading : Component
{
    /// <summary>When the bar is full, the home tab starts its game; the games tab does when it is current or this is false.</summary>
    public void showLoading(bool canCreateGame, float time, float minwait) { }
}
