namespace Engine.Tests;

// Bodies that move farther in one step than they are wide.
public sealed partial class PhysicsTests
{
    [Fact]
    public void A_fast_body_does_not_pass_through_a_thin_one()
    {
        Physics.Gravity = Vector2.Zero;
        var knife = Ball("knife", 0, 0);
        SceneObject.Build("log", null, o =>
        {
            o.Position = new Vector2(0, 6.3f);
            o.Add(new Body { Kind = BodyKind.Kinematic });
            o.Add(new BoxCollider { Size = new Vector2(4, 0.1f) });
        });
        knife.Get<Body>().IsFast = true;
        knife.Get<Body>().ApplyImpulse(new Vector2(0, 80));
        host.Run(0.5f);
        Assert.Contains("knife touch log", events);
        Assert.True(knife.Position.Y < 6);
    }

    public enum Scenario { ArrowAtHangingApple, KnifeAtTrigger, BladeAtFallingFish }

    [Theory]
    [InlineData(Scenario.ArrowAtHangingApple)]
    [InlineData(Scenario.KnifeAtTrigger)]
    [InlineData(Scenario.BladeAtFallingFish)]
    public void Fast_objects_hit_every_target_in_their_path(Scenario scenario)
    {
        Physics.Gravity = Vector2.Zero;
        var random = new Random(1);
        var missed = 0;
        for (var flight = 0; flight < 100; flight++)
        {
            events.Clear();
            var offset = random.NextSingle() * 0.6f - 0.3f;
            var distance = random.NextSingle() * 2 + 3;
            var projectile = SceneObject.Build("thrown", null, o =>
            {
                o.Position = new Vector2(offset, -4);
                o.Add(new Body
                {
                    Kind = scenario == Scenario.KnifeAtTrigger ? BodyKind.Dynamic : BodyKind.Kinematic,
                    IsFast = scenario != Scenario.ArrowAtHangingApple,
                });
                o.Add(new BoxCollider { Size = new Vector2(0.1f, 0.3f) });
            });
            var kind = scenario == Scenario.BladeAtFallingFish ? BodyKind.Dynamic : (BodyKind?)null;
            var target = Ball("target", 0, distance - 4, kind, isTrigger: scenario == Scenario.KnifeAtTrigger);
            target.Get<CircleCollider>().Radius = 0.35f;
            host.Run(random.NextSingle() * 0.1f + 0.05f);
            switch (scenario)
            {
                case Scenario.ArrowAtHangingApple: projectile.MoveYTo(4, 0.2f).Ease(Ease.Linear); break;
                case Scenario.KnifeAtTrigger: projectile.Get<Body>().Velocity = new Vector2(0, 80); break;
                default: projectile.Position = new Vector2(offset, 4); break;
            }
            host.Run(0.3f);
            if (events.Count != 2) missed++;
            projectile.DestroyNow();
            target.DestroyNow();
        }
        Assert.Equal(0, missed);
    }

    [Fact]
    public void A_fast_body_enters_triggers_in_order_and_a_teleported_one_skips_them()
    {
        var arrow = Ball("arrow", 0, 0, BodyKind.Kinematic);
        Ball("far", 0, 6, null, isTrigger: true);
        Ball("near", 0, 3.5f, null, isTrigger: true);
        host.Run(0.1f);
        events.Clear();
        arrow.Get<Body>().IsFast = true;
        arrow.Position = new Vector2(0, 9);
        host.Run(0.1f);
        Assert.Equal(["arrow enter near", "arrow enter far"], events.Where(h => h.StartsWith("arrow enter")));
        events.Clear();
        arrow.Get<Body>().IsFast = false;
        arrow.Position = Vector2.Zero;
        host.Run(0.1f);
        Assert.Empty(events);
    }
}
