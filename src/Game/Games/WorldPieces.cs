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
}
