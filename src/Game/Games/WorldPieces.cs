/// <summary>Short words for a game's world, so that its layout reads like an outline.</summary>
public static class WorldPieces
{
    public static SceneObject At(this SceneObject parent, string name, float x = 0, float y = 0) =>
        new(name, parent) { LocalPosition = new Vector2(x, y) };

    public static Particles With(this Particles particles, Action<Particles> set)
    {
        set(particles);
        return particles;
    }

    /// <summary>Stops the world for a blink, so that a heavy blow is felt. A pause that begins meanwhile kills it by its name.</summary>
    public static void HoldWorld(this Component game, float seconds)
    {
        if (Time.Scale == 0) return;
        Time.Scale = 0;
        Tweening.Call(seconds, static () => Time.Scale = 1, game).Unscaled().Id(nameof(HoldWorld));
    }
}
