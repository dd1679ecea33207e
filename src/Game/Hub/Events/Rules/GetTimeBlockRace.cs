public sealed class GetTimeBlockRace : GetTimeOfDay
{
    public override EEventPosition GetEventPosition() => EEventPosition.BlockRace;
}
