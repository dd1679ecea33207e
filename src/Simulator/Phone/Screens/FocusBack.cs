namespace Simulator;

/// <summary>Gives the phone back to the game when its last open sheet closes.</summary>
sealed class FocusBack : Component
{
    static int openSheets;

    static FocusBack() => Statics.OnReset(static () => openSheets = 0);

    public static bool HasSheet => openSheets > 0;

    protected override void OnCreate() => openSheets++;

    // The player fetched the window back; the sheet still lies over the game.
    protected override void OnFocus(bool focused)
    {
        if (focused) MainThread.Post(static () => { if (HasSheet) MainLoop.SetFocused(false); });
    }

    protected override void OnDestroy()
    {
        if (--openSheets == 0) MainLoop.SetFocused(true);
    }
}
