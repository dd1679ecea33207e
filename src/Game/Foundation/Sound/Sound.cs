/// <summary>A clip, and the name under which it is played.</summary>
public class Sound
{
    public string name = "";
    public Clip audioClip = null!;
}
