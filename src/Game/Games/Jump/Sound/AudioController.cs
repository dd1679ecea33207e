namespace PimbrelJump;

/// <summary>All sounds of the jump game.</summary>
public sealed partial class AudioController : Component
{
    const float SongVolume = 0.6f;

    public static AudioController? Instance { get; private set; }

    /// <summary>Plays the effects.</summary>
    public AudioSource m_AudioSource = null!;

    /// <summary>Plays the song of a long streak: apart from the effects, so that its end cuts none of them off.</summary>
    public AudioSource song = null!;

    /// <summary>The song plays.</summary>
    public bool songPimbrel;

    /// <summary>The last note of the streak, or the last plain landing.</summary>
    public Clip? Curentcount;

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }

    /// <summary>Follows the player's sound switch.</summary>
    public void UpdateSound()
    {
        var isOn = SoundManager.Instance is not { } switches || switches.onSound;
        m_AudioSource.Volume = isOn ? 1 : 0;
        song.Volume = isOn ? SongVolume : 0;
    }

    public void UpdateMusic() { }

    public void SongPimbrelSound()
    {
        songPimbrel = true;
        UpdateSound();
        song.Play();
    }

    public void EndSongPimbrelSound()
    {
        songPimbrel = false;
        song.Stop();
    }
}
