using PimbrelJump;
using Hero = PimbrelJump.PimbrelMain;

/// <summary>What a player of the jump game learns by watching: when to hop.</summary>
static class HopTiming
{
    const float Settled = 0.05f;

    /// <summary>Seconds into the slide of a slice at which a hop ends best: midway between too early to stand on its middle and too late to clear it.</summary>
    public static float BestTap(PimbrelCarpet slice, Player player)
    {
        var hero = Hero.Instance!;
        var latest = TimeAt(slice, (PimbrelCarpet.Size.X + Hero.Size.X) / 2) - SecondsTo(hero, rising: true);
        var earliest = TimeAt(slice, Settled) - SecondsTo(hero, rising: false);
        var inSight = TimeAt(slice, (Camera.Main!.ViewSize.X + PimbrelCarpet.Size.X) / 2);
        return MathF.Max((MathF.Min(earliest, latest) + latest) / 2, inSight + player.Reaction);
    }

    /// <summary>Whether the eye saw the hero come down on the slice that ended his life.</summary>
    public static bool CameDownOnTop(PimbrelCarpet slice, Hero hero) =>
        hero.Owner.Position.Y - slice.Owner.Position.Y > (PimbrelCarpet.Size.Y + Hero.Size.Y) / 2 - 0.1f;

    /// <summary>Seconds until a slide is so far from its end.</summary>
    static float TimeAt(PimbrelCarpet slice, float distance)
    {
        var (from, to) = (0f, 1f);
        var wanted = 1 - distance / MathF.Abs(slice.startPosition.X);
        for (var i = 0; i < 20; i++)
        {
            var middle = (from + to) / 2;
            if (slice.easeType.At(middle) < wanted) from = middle;
            else to = middle;
        }
        return to * slice.moveTime;
    }

    /// <summary>Seconds until a hop is one slice higher, on its way up or down.</summary>
    static float SecondsTo(Hero hero, bool rising)
    {
        var (speed, gravity) = (hero.velocity, -Hero.HopGravity * hero.gravityScale);
        var root = MathF.Sqrt(speed * speed - 2 * gravity * PimbrelCarpet.CarpetHeight);
        return (rising ? speed - root : speed + root) / gravity;
    }
}
