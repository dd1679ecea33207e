namespace Engine.Tests;

// Bodies that move farther in one step than they are wide.
public sealed partial class PhysicsTests
{
    [Fact]
    public void A_fast_body_does_not_pass_a_thin_one()
    {
        Physics.Gravity = Vector2.Zero;
        var knife = Ball("knife", 0, 0);
        SceneObject.Build("log", null, o =>
        {
            o.Position = new Vector2(0, 6.3f);
            o.Add<Body>(b => b.Kind = BodyKind.Kinematic);
            o.Add<BoxCollider>(b => b.Size = new Vector2(4, 0.1f));
        });
        knife.Get<Body>()!.IsFast = true;
        knife.Get<Body>()!.Kick(new Vector2(0, 80));
        host.Run(0.5f);
        Assert.Contains("knife touch log", heard);
        Assert.True(knife.Position.Y < 6);
    }

    public enum Thrown { ArrowAtHangingApple, KnifeAtTrigger, BladeAtFallingFish }

    [Theory]
    [InlineData(Thrown.ArrowAtHangingApple)]
    [InlineData(Thrown.KnifeAtTrigger)]
    [InlineData(Thrown.BladeAtFallingFish)]
    public void Nothing_is_too_fast_to_be_met(Thrown what)
    {
        Physics.Gravity = Vector2.Zero;
        var random = new Random(1);
        var missed = 0;
        for (var flight = 0; flight < 100; flight++)
        {
            heard.Clear();
            var (off, distance) = (random.NextSingle() * 0.6f - 0.3f, random.NextSingle() * 2 + 3);
            var thrown = SceneObject.Build("thrown", null, o =>
            {
                o.Position = new Vector2(off, -4);
                o.Add<Body>(b => (b.Kind, b.IsFast) = (what == Thrown.KnifeAtTrigger ? BodyKind.Dynamic : BodyKind.Kinematic, what != Thrown.ArrowAtHangingApple));
                o.Add<BoxCollider>(b => b.Size = new Vector2(0.1f, 0.3f));
            });
            var target = Ball("target", 0, distance - 4, what == Thrown.BladeAtFallingFish ? BodyKind.Dynamic : null, isTrigger: what == Thrown.KnifeAtTrigger);
            target.Get<CircleCollider>()!.Radius = 0.35f;
            host.Run(random.NextSingle() * 0.1f + 0.05f);
            switch (what)
            {
                case Thrown.ArrowAtHangingApple: thrown.MoveYTo(4, 0.2f).Ease(Ease.Linear); break;
                case Thrown.KnifeAtTrigger: thrown.Get<Body>()!.Velocity = new Vector2(0, 80); break;
                default: thrown.Position = new Vector2(off, 4); break;
            }
            host.Run(0.3f);
            if (heard.Count != 2) missed++;
            thrown.DestroyNow();
            target.DestroyNow();
        }
        Assert.Equal(0, missed);
    }

    [Fact]
    public void What_is_met_first_on_a_fast_way_is_told_first_and_what_is_put_elsewhere_meets_nothing()
    {
        var arrow = Ball("arrow", 0, 0, BodyKind.Kinematic);
        Ball("far", 0, 6, null, isTrigger: true);
        Ball("near", 0, 3.5f, null, isTrigger: true);
        host.Run(0.1f);
        heard.Clear();
        arrow.Get<Body>()!.IsFast = true;
        arrow.Position = new Vector2(0, 9);
        host.Run(0.1f);
        Assert.Equal(["arrow enter near", "arrow enter far"], heard.Where(h => h.StartsWith("arrow enter")));
        heard.Clear();
        arrow.Get<Body>()!.IsFast = false;
        arrow.Position = Vector2.Zero;
        host.Run(0.1f);
        Assert.Empty(heard);
    }
}
