namespace GamePlugins;

/// <summary>Plays registered animation clips, one at a time, in game time.</summary>
public sealed class ClipPlayer : Component
{
    readonly Dictionary<string, AnimationClip> clips = [];
    Tween? playing;

    public void AddClip(AnimationClip clip, string name) => clips[name] = clip;

    /// <summary>Returns the length in seconds, or 0 if the clip isn't registered.</summary>
    public float LengthOf(string name) => clips.TryGetValue(name, out var clip) ? clip.Length : 0;

    public void Play(string name)
    {
        playing?.Kill();
        if (!clips.TryGetValue(name, out var clip)) return;
        clip.Pose(Owner, 0);
        playing = Tweening.Value(0, 1, clip.Length, progress => clip.Pose(Owner, progress), this).Ease(Ease.Linear);
    }
}
