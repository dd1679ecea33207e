namespace Games;

/// <summary>Keeps a game's world frozen after its player has left mid-round, until they touch the screen.</summary>
public sealed class TouchToResume(SceneObject world, Action<bool> released) : Component, IAcceptsFirstClick, IPointerUp
{
    /// <summary>Over the world and its hints, below buttons and popups.</summary>
    const int Order = 45;

    double touchedAt;

    /// <summary>
    /// Freezes a world until the next touch. When that touch ends, calls <paramref name="released"/> with whether it was a click.
    /// </summary>
    public static void Freeze(SceneObject world, Action<bool> released)
    {
        MainLoop.PausedWorld = world;
        SoundManager.Instance.OrNull()?.PauseSFX();
        UiBuilding.NewCanvas(nameof(TouchToResume), Order, canvas =>
        {
            var overlay = canvas.UiFill("Shade", ScreenPieces.FullWindow);
            overlay.Add(new Image { Tint = Palette.Backdrop with { A = 0.4f } });
            var badge = overlay.Ui("Sign", 0, 0, 260, 260).Picture("art/ui/round-leaf").Icon("art/ui/icon-play", 140, 8, 8);
            badge.ScaleTo(1.1f, 0.7f).PingPong().Unscaled();
            overlay.Add(new TouchToResume(world, released));
        });
    }

    void IPointerDown.PointerDown(in PointerEvent e)
    {
        MainLoop.PausedWorld = null;
        SoundManager.Instance.OrNull()?.UnPauseSFX();
        touchedAt = Time.RealNow;
        Owner.GetOrAdd<Group>().Alpha = 0;
    }

    void IPointerUp.PointerUp(in PointerEvent e)
    {
        if (world.Exists()) released(Time.RealNow - touchedAt < Pointers.MaxClickSeconds);
        Owner.Root.Destroy();
    }

    // The player may leave the game without touching the screen.
    protected override void OnFrame()
    {
        if (world.Exists()) return;
        SoundManager.Instance.OrNull()?.StopPausedSFX();
        Owner.Root.Destroy();
    }
}
