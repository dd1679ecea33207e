namespace Games;

/// <summary>Helpers for building a game's world, so that its layout code reads like an outline.</summary>
public static class WorldPieces
{
    public static SceneObject At(this SceneObject parent, string name, float x = 0, float y = 0) =>
        new(name, parent) { LocalPosition = new Vector2(x, y) };

    public static Particles With(this Particles particles, Action<Particles> set)
    {
        set(particles);
        return particles;
    }

    /// <summary>Freezes the world for a moment to give weight to a hit. A pause that begins meanwhile cancels this by its id.</summary>
    public static void FreezeTime(this Component game, float seconds)
    {
        if (Time.Scale == 0) return;
        Time.Scale = 0;
        Tweening.Call(seconds, static () => Time.Scale = 1, game).Unscaled().Id(nameof(FreezeTime));
    }
}
