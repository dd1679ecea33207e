namespace PimbrelJump;

/// <summary>Several bursts of particles that belong together.</summary>
public sealed class Effect : Component
{
    List<Particles> parts = [];

    protected override void OnCreate() => parts = Owner.GetAllBelow<Particles>(withInactive: true);

    public void Play() => parts.ForEach(static p => p.Play());
    public void Stop() => parts.ForEach(static p => p.Stop());

    public void Show(Sprite picture)
    {
        foreach (var part in parts) part.Sprites = [picture];
    }
}
