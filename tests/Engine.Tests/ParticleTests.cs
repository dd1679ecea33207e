namespace Engine.Tests;

public sealed class ParticleTests : IDisposable
{
    readonly HeadlessHost host = new();

    public void Dispose() => host.Dispose();

    [Fact]
    public void Particles_are_emitted_by_burst_and_rate_and_expire()
    {
        var particles = new SceneObject("fx").Add(new Particles { Burst = 5, Rate = 10, Duration = 1, Life = (0.5f, 0.5f), MaxCount = 8 });
        host.Run(0.5f);
        Assert.Equal(0, particles.Count);
        particles.Play();
        Assert.Equal(5, particles.Count);
        host.Run(0.4f);
        Assert.Equal(8, particles.Count);
        host.Run(0.7f);
        Assert.False(particles.IsPlaying);
        Assert.InRange(particles.Count, 1, 5);
        host.Run(0.5f);
        Assert.Equal(0, particles.Count);
    }

    [Fact]
    public void Particles_can_stay_behind_when_their_object_moves()
    {
        var emitter = new SceneObject("fx");
        var particles = emitter.Add(new Particles
        {
            Sprites = [Assets.Sprite("dot")],
            StayBehind = true,
            StartSpeed = (0, 0),
            StartSize = (1, 1),
        });
        particles.Emit(1);
        emitter.Position = new Vector2(10, 0);
        particles.Emit(1);

        var painter = new RecordingPainter { Matrix = emitter.WorldMatrix };
        particles.Draw(painter);
        Assert.Equal([0, 10], painter.Drawn.Select(static picture => MathF.Round(picture.Area.Center.X, 3)));
        Assert.Equal(new Box(-11, -1, 12, 2), particles.LocalBounds);
    }
}
