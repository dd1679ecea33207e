namespace Fazzle;

/// <summary>Settings of a level with singing doors.</summary>
sealed class VoiceLoudDetectLevel : VoiceLevel
{
    public int doors;

    /// <summary>The note of the first door, where 1 is Do; each further door is a note higher, up to 7, which is Si.</summary>
    public int firstStart = 1;
}
