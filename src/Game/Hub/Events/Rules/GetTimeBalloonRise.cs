using Hub;

/// <summary>The schedule of the balloon rise.</summary>
public sealed class GetTimeBalloonRise : GetTimeDailyEvent
{
    public override EEventPosition GetEventPosition() => EEventPosition.BallonRise;
}
