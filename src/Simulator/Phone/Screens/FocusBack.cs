namespace Simulator;

/// <summary>Gives the phone back to the game when its last open sheet closes.</summary>
sealed class FocusBack : Component
{
    static int openSheets;

    static FocusBack() => Statics.OnReset(static () => openSheets = 0);

    protected override void OnCreate() => openSheets++;

    protected override void OnDestroy()
    {
        if (--openSheets == 0) MainLoop.SetFocused(true);
    }
}
