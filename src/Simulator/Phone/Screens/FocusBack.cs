namespace Simulator;

/// <summary>Gives the phone back to the game when a sheet closes.</summary>
sealed class FocusBack : Component
{
    protected override void OnDestroy() => MainLoop.SetFocused(true);
}
