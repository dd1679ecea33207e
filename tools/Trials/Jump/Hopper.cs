using PimbrelJump;
using Hero = PimbrelJump.PimbrelMain;

/// <summary>Plays the jump game: hops as late as the player dares, which lands on the middle of a slice.</summary>
sealed class Hopper(Trial trial)
{
    PimbrelCarpet? slice;
    int number = -1;
    float secondsInSight, missed;
    Vector2 place;

    /// <summary>Whether the hero seemed to land on the slice that ended the run, which would look unfair.</summary>
    public bool CameDownOnTop => Hero.Instance!.Owner.Position.Y - slice!.Owner.Position.Y > (PimbrelCarpet.Size.Y + Hero.Size.Y) / 2 - 0.1f
        && Hero.Instance.verticalVelocity < 0;

    /// <summary>Watches the newest slice for a frame, and hops when the moment seems right.</summary>
    public void Watch(float seconds)
    {
        var hero = Hero.Instance!;
        if (SpawnCarpet.Instance!.listCarpet is not [.., var newest]) return;
        if (newest.number != number)
        {
            (slice, number, secondsInSight) = (newest, newest.number, 0);
            missed = trial.MissedSeconds();
        }
        if (newest is not { islife: true, isUpperFadeCarpet: false }) return;
        if (MathF.Abs(newest.Owner.LocalPosition.X) < (Camera.Main!.ViewSize.X + PimbrelCarpet.Size.X) / 2) secondsInSight += seconds;
        var waits = newest.Owner.LocalPosition == place;
        place = newest.Owner.LocalPosition;
        // The intended moment may lie anywhere between two frames.
        var spare = trial.Player.Spare - missed + seconds / 2;
        if (secondsInSight >= trial.Player.Reaction + missed && (waits || newest.MeetsHeroWithin(hero.SecondsToClear + spare))) hero.ClickToJump();
    }
}
