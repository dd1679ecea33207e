namespace MergeBoard;

/// <summary>
/// Plays the jar's pops, rising in pitch with a combo. They alternate between several sources, as each source has only one pitch.
/// </summary>
public sealed class JarSounds : Component
{
    const int VoiceCount = 6, MaxStep = 7;

    /// <summary>Semitones above the first merge: a pentatonic scale never sounds wrong.</summary>
    static readonly int[] scale = [0, 2, 4, 7, 9];

    readonly AudioSource[] voices = new AudioSource[VoiceCount];
    int next;

    protected override void OnCreate()
    {
        for (var i = 0; i < VoiceCount; i++) voices[i] = Owner.Add<AudioSource>();
    }

    /// <summary>Plays the sound of a merge, given how many merges came before it in its combo.</summary>
    public void Merge(int earlierMerges)
    {
        var step = Math.Min(earlierMerges, MaxStep);
        var pitch = MathF.Pow(2, (12 * (step / scale.Length) + scale[step % scale.Length]) / 12f);
        Play("Pop4", 1, pitch);
        if (earlierMerges > 1) Play($"Merge{Dice.Shared.Next(1, 4)}", 0.8f, 1);
    }

    public void Pop() => Play($"NewPop{Dice.Shared.Next(1, 3)}", 0.8f, 0.92f + 0.16f * Dice.Shared.NextSingle());

    void Play(string clip, float volume, float pitch)
    {
        if (AudioManager.SoundSetting != 1) return;
        var voice = voices[next];
        next = (next + 1) % VoiceCount;
        voice.Pitch = pitch;
        voice.PlayOneShot(Assets.Clip(clip), volume);
    }
}
