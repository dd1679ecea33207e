/// <summary>Tells when the local events of a slot run.</summary>
public interface IGetTimeEventLocal
{
    EEventPosition GetEventPosition();

    /// <summary>Days that one group of the catalogue stays in turn.</summary>
    int GetCycles();

    /// <summary>Milliseconds; all but the start count from the start.</summary>
    void GetEventTime(long curTime, out long startTime, out long endTime, out long startPreview, out long endPreview);
}
