using PimbrelJump;

namespace Game.Tests;

public sealed class JumpObstacleTests
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_trap_uses_up_the_shield_or_ends_the_run(bool isShielded)
    {
        using var visit = new JumpVisit();
        visit.Host.Tap("StartButton");
        JumpVisit.Hop(visit.Host, 1);
        if (isShielded) visit.Run.Shield();
        var slices = SpawnCarpet.Instance!.listCarpet.Count;
        var traps = new SceneObject("Traps", visit.Root).Add(new SpawnTrap { template = Trap(visit.Root) });
        visit.Run.IsStart = false;
        traps.SpawnNewTrap(1);
        visit.Host.Run(1.2f);
        Assert.Equal(!isShielded, visit.Run.gameOver);
        Assert.False(visit.Run.isShield);
        // A run that continues gets its next slice.
        Assert.Equal(slices + (isShielded ? 1 : 0), SpawnCarpet.Instance.listCarpet.Count);
    }

    [Fact]
    public void Two_stones_cross_above_the_tower_and_the_first_one_is_reused_first()
    {
        using var visit = new JumpVisit();
        var thrower = SpawnCarpet.Instance!.ControllerStone;
        thrower.template = new SceneObject("Stone", visit.Root) { ActiveSelf = false };
        thrower.MaxStoneCount = 3;
        visit.Run.IsStart = true;
        thrower.Init();
        var first = thrower.listStones[0].Owner;
        var second = thrower.listStones[1].Owner;
        thrower.ActionStone(new Vector2(5, 1), 1, 2, 0);
        Assert.False(visit.Run.IsStart);
        Assert.Equal(5, first.LocalPosition.X);
        Assert.Equal(-5, second.LocalPosition.X);
        visit.Host.Run(1.1f);
        Assert.Equal(-5, first.LocalPosition.X);
        Assert.Equal(5, second.LocalPosition.X);
        Assert.Equal(1 + 2 * PimbrelCarpet.CarpetHeight, first.LocalPosition.Y, 3);
        thrower.RegainStone();
        Assert.Equal(first, thrower.RegainStone().Owner);
    }

    static SceneObject Trap(SceneObject root) => SceneObject.Build("Trap", root, static trap =>
    {
        trap.ActiveSelf = false;
        trap.Add(new Body { Kind = BodyKind.Kinematic });
        trap.Add(new CircleCollider { Radius = 0.3f });
        trap.Add(new TrapController { spriteTrap = new SceneObject("Picture", trap) });
    });
}
