namespace Fazzle;

sealed class VoiceLoudDetectLevel : VoiceLevel
{
    /// <summary>The tune: the height of each door's hole, 1 is Do and 7 is Si.</summary>
    public int[] melody = [];

    /// <summary>Seconds from one door to the next.</summary>
    public float secondsPerDoor = 2;
}
