/// <summary>The hours of the block race.</summary>
public sealed class GetTimeBlockRace : GetTimeOfDay
{
    public override EEventPosition GetEventPosition() => EEventPosition.BlockRace;
}
