namespace Simulator;

/// <summary>Returns the focus to the game when the last open sheet closes.</summary>
sealed class SheetFocus : Component
{
    static int openSheets;

    static SheetFocus() => Statics.OnReset(static () => openSheets = 0);

    public static bool HasSheet => openSheets > 0;

    protected override void OnCreate() => openSheets++;

    // The window has regained focus, but a sheet still covers the game.
    protected override void OnFocus(bool focused)
    {
        if (!focused) return;
        MainThread.Post(static () =>
        {
            if (HasSheet) MainLoop.SetFocused(false);
        });
    }

    protected override void OnDestroy()
    {
        openSheets--;
        if (!HasSheet) MainLoop.SetFocused(true);
    }
}
