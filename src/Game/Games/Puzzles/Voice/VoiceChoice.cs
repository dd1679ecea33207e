namespace Fazzle;

/// <summary>The chosen mode and the result of measuring the room, kept until the player leaves the voice collection.</summary>
sealed class VoiceChoice : Component
{
    public VoiceGameMode1? mode;

    /// <summary>0 until the room has been measured.</summary>
    public float sensitivity;
}
