namespace PimbrelJump;

/// <summary>All sounds of the jump game.</summary>
public sealed class AudioController : SceneSingleton<AudioController>
{
    const float SongVolume = 0.6f, TuneVolume = 0.35f;
    const int LastNote = 11;

    /// <summary>Plays the effects.</summary>
    public required AudioSource m_AudioSource;

    /// <summary>Plays the song of a long streak, separately from the effects, so that stopping it doesn't cut them off.</summary>
    public required AudioSource song;

    /// <summary>Plays a quiet tune at all other times.</summary>
    public required AudioSource tune;

    /// <summary>Whether the song is playing.</summary>
    public bool songPimbrel;

    /// <summary>The sound of the last landing.</summary>
    public Clip? Curentcount;

    public Clip hitSound = Assets.Clip("hitSound"), dieSound = Assets.Clip("dieSound");
    public Clip jumpSound = Assets.Clip("jumpSound");
    public Clip getGiftSound = Assets.Clip("getGiftSound");
    public Clip birdFly = Assets.Clip("birdFly");
    public Clip startSound = Assets.Clip("startSound");
    public Clip capeSound = Assets.Clip("capeSound"), capeSoundFly = Assets.Clip("capeSoundFly");
    public Clip soudShield = Assets.Clip("soudShield"), soudEndShield = Assets.Clip("soudEndShield");
    public Clip crySound = Assets.Clip("crySound");
    public Clip changeSkinPimbrel = Assets.Clip("changeSkinPimbrel");
    public Clip speed_up = Assets.Clip("speed_up"), fallCollecitonCarpet = Assets.Clip("fallCollecitonCarpet");
    public Clip FallMaxCollecitonCarpet = Assets.Clip("FallMaxCollecitonCarpet");
    public Clip question = Assets.Clip("question"), newBestScore = Assets.Clip("newBestScore");

    /// <summary>The rising notes of a perfect streak.</summary>
    public List<Clip> jumpSoundPerfect = [.. Enumerable.Range(0, LastNote + 1).Select(static i => Assets.Clip($"jumpSoundPerfect{i}"))];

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

    public void StartGame() => Play(startSound);
    public void PlayJumpSound() => PlayVaried(jumpSound);
    public void PlaySeedSound() => Play(speed_up);

    public void PlayHitSound()
    {
        Curentcount = hitSound;
        PlayVaried(hitSound);
    }

    /// <summary>Plays a note of the streak, or the highest one if there is no such note.</summary>
    public void PlayJumpPerfectSound(int count)
    {
        Curentcount = jumpSoundPerfect[count is >= 0 and <= LastNote ? count : LastNote];
        Play(Curentcount);
    }

    /// <summary>Plays the note of the last landing again, if it had one.</summary>
    public void PlayCurentJumpPerfectSound()
    {
        if (Curentcount != null && Curentcount != hitSound) Play(Curentcount);
    }

    public void PlayFallCollecitonCarpet() => PlayVaried(fallCollecitonCarpet);
    public void PlayFallMaxCollecitonCarpet() => Play(FallMaxCollecitonCarpet);
    public void PlayDieSound() => Play(dieSound);
    public void CryDieSound() => Play(crySound);
    public void PlayFlyBird() => Play(birdFly);
    public void PlayQuestion() => Play(question);
    public void PlayCapeSound() => Play(capeSound);
    public void PlayCapeFlySound() => Play(capeSoundFly);
    public void SoudShield() => Play(soudShield);
    public void SoudEndShield() => Play(soudEndShield);
    public void ChanSkinPimbrel() => Play(changeSkinPimbrel);
    public void PlayGiftSound() => Play(getGiftSound);
    public void NewBestScoreSound() => Play(newBestScore);

    void Play(Clip clip) => m_AudioSource.PlayOneShot(clip);

    /// <summary>Plays a clip at a slightly random pitch, for sounds that are heard at every hop.</summary>
    void PlayVaried(Clip clip) => m_AudioSource.PlayOneShot(clip, pitch: Dice.Between(0.94f, 1.06f));
}
