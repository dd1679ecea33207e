/// <summary>The hours of the balloon rise.</summary>
public sealed class GetTimeBalloonRise : GetTimeOfDay
{
    public override EEventPosition GetEventPosition() => EEventPosition.BallonRise;
}
