using System.Text.RegularExpressions;

namespace Game.Tests;

public sealed partial class SoundTests : IDisposable
{
    readonly HeadlessHost host = new();

    public SoundTests() => SoundObjects.Build();

    static SoundManager Sounds => SoundManager.Instance;

    public void Dispose() => host.Dispose();

    [Fact]
    public void Every_sound_used_in_the_code_exists()
    {
        var files = SoundNames.All.ToHashSet();
        var used = Directory.GetFiles(LanguageFileTests.SourceFolder(), "*.cs", SearchOption.AllDirectories)
            .SelectMany(f => SoundCall().Matches(File.ReadAllText(f)).Select(m => m.Groups[1].Value))
            .Concat(SoundNames.Music)
            .Concat([AUDIO_CLIP_NAME.CLICK_BUTTON, AUDIO_CLIP_NAME.SOUND_COUNTDOWN_CLOCK, AUDIO_CLIP_NAME.End_COUNTDOWN_CLOCK]);
        Assert.Empty(used.Except(files));
        Assert.Equal(files.Count, Sounds.musicSounds.Length + Sounds.sfxSounds.Length);
    }

    [Fact]
    public void The_hub_music_starts_automatically_and_follows_the_players_setting()
    {
        var music = Sounds.Owner.GetAllBelow<AudioSource>().Single(s => s.IsPlaying);
        Assert.Equal("BGMain", music.Clip!.Name);
        Assert.True(music.Loop);
        Assert.Equal(0.5f, music.Volume);
        Sounds.OffMusic();
        Assert.Equal(0f, music.Volume);
        Assert.Equal(0, Prefs.GetInt("Music", 9));
        Sounds.OffVibrate();
        Assert.Equal(0, Prefs.GetInt("Vibrate", 9));
        Assert.Equal(0, Prefs.GetInt("key_config_vibrate", 9));
    }

    [Fact]
    public void Five_effects_play_together_and_a_sixth_is_dropped()
    {
        Sounds.OffSound();
        var sources = Enumerable.Range(0, 6).Select(_ => Sounds.PlaySFX("Slow Reel")).ToList();
        Assert.All(sources.Take(5), s => Assert.Equal(0, s!.Volume));
        Assert.Null(sources[5]);
        Sounds.StopSFX(sources[2]);
        Sounds.OnSound();
        Assert.Same(sources[2], Sounds.PlaySFX("Click"));
        Assert.Null(Sounds.PlaySFX("click"));
    }

    [Fact]
    public void The_merge_game_never_plays_the_same_music_twice_at_once()
    {
        var merge = AudioManager.Instance!;
        merge.PlayMusic("BGM", 0.3f, isLoop: true);
        var source = merge.IsPlaying("BGM")!;
        merge.PlayMusic("BGM", 1, isLoop: true);
        Assert.Equal(1, source.Volume);
        merge.EnableMusic(false);
        Assert.Equal(0f, source.Volume);
        Assert.False(Sounds.onMusic);
        merge.StopMusic("BGM");
        Assert.Null(merge.IsPlaying("BGM"));

        merge.PlayMusic("SplashJingle", 1, isLoop: false);
        Assert.Equal(0f, merge.IsPlaying("SplashJingle")!.Volume);
        merge.IsPlaying("SplashJingle")!.Stop();
        merge.PlayMusic("SplashJingle", 1, isLoop: false);
        Assert.True(merge.IsPlaying("SplashJingle")!.IsPlaying);
    }

    [GeneratedRegex("""(?:PlaySFX|PlayMusic|PlayOneShot|StopMusic|Assets\.Clip)\("([^"]+)"(?! \+)""")]
    private static partial Regex SoundCall();
}
