/// <summary>A clip, and the name under which it is played.</summary>
public sealed class Sound
{
    public required string name;
    public required Clip audioClip;
}
