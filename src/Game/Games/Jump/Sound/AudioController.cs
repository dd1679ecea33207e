namespace PimbrelJump;

/// <summary>All sounds of the jump game, on one source.</summary>
public sealed partial class AudioController : Component
{
    public static AudioController? Instance { get; private set; }

    public AudioSource m_AudioSource = null!;

    /// <summary>The song of a long streak plays.</summary>
    public bool songPimbrel;

    /// <summary>Follows the player's sound switch.</summary>
    public void UpdateSound() { }
    public void UpdateMusic() { }
    public void NewBestScoreSound() { }
    public void PlayGiftSound() { }
}
