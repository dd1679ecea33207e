namespace Fazzle;

/// <summary>What the player chose in a voice collection and how the room sounds, until the collection is left.</summary>
sealed class VoiceChoice : Component
{
    public VoiceGameMode1? mode;

    /// <summary>0 until the room was heard.</summary>
    public float sensibility;
}
