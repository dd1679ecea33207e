/// <summary>A clip, and the name under which it is played.</summary>
public sealed class Sound
{
    public string name = "";
    public Clip audioClip = null!;
}
