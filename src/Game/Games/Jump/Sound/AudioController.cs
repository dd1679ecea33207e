namespace PimbrelJump;

/// <summary>All sounds of the jump game.</summary>
public sealed partial class AudioController : SceneSingleton<AudioController>
{
    const float SongVolume = 0.6f, TuneVolume = 0.35f;

    /// <summary>Plays the effects.</summary>
    public AudioSource m_AudioSource = null!;

    /// <summary>Plays the song of a long streak, separately from the effects, so that stopping it doesn't cut them off.</summary>
    public AudioSource song = null!;

    /// <summary>Plays a quiet tune at all other times.</summary>
    public AudioSource tune = null!;

    /// <summary>Whether the song is playing.</summary>
    public bool songPimbrel;

    /// <summary>The sound of the last landing.</summary>
    public Clip? Curentcount;

    /// <summary>Applies the player's sound switch.</summary>
    public void UpdateSound() => m_AudioSource.Volume = SoundManager.Instance is { onSound: false } ? 0 : 1;

    /// <summary>Applies the player's music switch.</summary>
    public void UpdateMusic()
    {
        var isOn = SoundManager.Instance is not { onMusic: false };
        song.Volume = isOn ? SongVolume : 0;
        tune.Volume = isOn && !songPimbrel ? TuneVolume : 0;
    }

    /// <summary>Starts the song in place of the quiet tune.</summary>
    public void SongPimbrelSound()
    {
        songPimbrel = true;
        UpdateMusic();
        song.Play();
    }

    public void EndSongPimbrelSound()
    {
        songPimbrel = false;
        song.Stop();
        UpdateMusic();
    }
}
