namespace Engine;

/// <summary>Plays one clip at a time, and any number of short ones over it. What it changes is heard at once, also in what plays.</summary>
public sealed partial class AudioSource : Component
{
    public Clip? Clip { get; set; }
    public bool Loop { get; set; }
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Mute { get; set; }
    public bool PlayOnEnable { get; set; }
}
