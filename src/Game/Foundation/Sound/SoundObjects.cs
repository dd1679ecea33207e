namespace Foundation;

/// <summary>The objects that play the sound of the hub and the games.</summary>
public static class SoundObjects
{
    /// <summary>Adds the objects to the scene that is being built, which also starts the hub's music.</summary>
    public static void Build()
    {
        Clip[] music = [.. SoundNames.Music.Select(Assets.Clip)];
        Clip[] effects = [.. SoundNames.Effects.Select(Assets.Clip)];
        new SceneObject(nameof(SoundManager)).Add(new SoundManager { musicSounds = Named(music), sfxSounds = Named(effects) });

        var mergeSound = new SceneObject(nameof(AudioManager));
        mergeSound.Add(new AudioManager
        {
            commonSound = new AudioContainerSO { clips = effects },
            musics = new AudioContainerSO { clips = music },
            soundPlayer = mergeSound.Add<AudioSource>(),
            musicPlayer = mergeSound.Add(new AudioSource { Clip = Assets.Clip("BGM"), Loop = true }),
        });
    }

    static Sound[] Named(Clip[] clips) => [.. clips.Select(static c => new Sound { name = c.Name, audioClip = c })];
}
