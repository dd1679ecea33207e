using Hub;

/// <summary>The schedule of the block race.</summary>
public sealed class GetTimeBlockRace : GetTimeDailyEvent
{
    public override EEventPosition GetEventPosition() => EEventPosition.BlockRace;
}
