using time;

namespace Hub;

/// <summary>The schedule of an event that starts at once, runs for 15 hours and shows its results for 5 more.</summary>
public abstract class GetTimeDailyEvent : IGetTimeEventLocal
{
    public abstract EEventPosition GetEventPosition();

    public int GetCycles() => 1;

    public void GetEventTime(long curTime, out long startTime, out long endTime, out long startPreview, out long endPreview)
    {
        startTime = curTime;
        // The end includes the last phase, which shows the results.
        endTime = 20 * MGTime.Hour;
        startPreview = 0;
        endPreview = 5 * MGTime.Hour;
    }
}
