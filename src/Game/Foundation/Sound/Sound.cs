/// <summary>A clip under the name that callers ask for.</summary>
public class Sound
{
    public string name = "";
    public Clip audioClip = null!;
}
