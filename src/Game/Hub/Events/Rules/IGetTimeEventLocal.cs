/// <summary>The schedule of the local events of a slot.</summary>
public interface IGetTimeEventLocal
{
    EEventPosition GetEventPosition();

    /// <summary>Returns the number of days before the next group of the catalogue takes its turn.</summary>
    int GetCycles();

    /// <summary>
    /// Returns the times of the next event in milliseconds. The end is an offset from the start; the previews are the lengths
    /// of the first and last phase.
    /// </summary>
    void GetEventTime(long curTime, out long startTime, out long endTime, out long startPreview, out long endPreview);
}
