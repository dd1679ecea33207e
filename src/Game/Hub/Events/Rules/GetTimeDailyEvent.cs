using time;

/// <summary>The schedule of an event that starts at once, runs for 15 hours and shows its results for 5 more.</summary>
public abstract class GetTimeDailyEvent : IGetTimeEventLocal
{
    public abstract EEventPosition GetEventPosition();

    public int GetCycles() => 1;

    public void GetEventTime(long curTime, out long startTime, out long endTime, out long startPreview, out long endPreview) =>
        (startTime, endTime, startPreview, endPreview) = (curTime, 20 * MGTime.Hour, 0, 5 * MGTime.Hour);
}
