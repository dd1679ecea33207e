public sealed class GetTimeBalloonRise : GetTimeOfDay
{
    public override EEventPosition GetEventPosition() => EEventPosition.BallonRise;
}
