namespace PimbrelJump;

/// <summary>Several bursts of particles that belong together.</summary>
public sealed class Effect : Component
{
    List<Particles> bursts = [];

    protected override void OnCreate() => bursts = Owner.GetAllBelow<Particles>(withInactive: true);

    public void Play() => bursts.ForEach(static p => p.Play());
    public void Stop() => bursts.ForEach(static p => p.Stop());

    public void Show(Sprite sprite)
    {
        foreach (var burst in bursts) burst.Sprites = [sprite];
    }
}
