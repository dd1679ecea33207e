using PimbrelJump;
using Hero = PimbrelJump.PimbrelMain;

/// <summary>Plays the jump game: hops as late as the player dares, which lands on the centre of a slice.</summary>
sealed class Hopper(Trial trial)
{
    PimbrelCarpet? slice;
    int number = -1;
    float secondsInSight, timingError;
    Vector2 lastPosition;

    /// <summary>Whether the hero seemed to land on the slice that ended the run, which would look unfair.</summary>
    public bool SeemedToLand
    {
        get
        {
            var hero = Hero.Instance!;
            var height = hero.Owner.Position.Y - slice!.Owner.Position.Y;
            return hero.verticalVelocity < 0 && height > (PimbrelCarpet.Size.Y + Hero.Size.Y) / 2 - 0.1f;
        }
    }

    /// <summary>Watches the newest slice for a frame, and hops when the moment seems right.</summary>
    public void Watch(float seconds)
    {
        var hero = Hero.Instance!;
        if (SpawnCarpet.Instance!.listCarpet is not [.., var newest]) return;
        if (newest.number != number)
        {
            slice = newest;
            number = newest.number;
            secondsInSight = 0;
            timingError = trial.TimingError();
        }
        if (newest is not { islife: true, isUpperFadeCarpet: false }) return;
        if (MathF.Abs(newest.Owner.LocalPosition.X) < (Camera.Main!.ViewSize.X + PimbrelCarpet.Size.X) / 2) secondsInSight += seconds;
        var isWaiting = newest.Owner.LocalPosition == lastPosition;
        lastPosition = newest.Owner.LocalPosition;
        // The intended moment may be anywhere between two frames.
        var margin = trial.Player.SafetyMargin - timingError + seconds / 2;
        if (secondsInSight >= trial.Player.Reaction + timingError
            && (isWaiting || newest.ReachesHeroWithin(hero.SecondsToClearSlice + margin)))
        {
            hero.ClickToJump();
        }
    }
}
