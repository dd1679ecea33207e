/// <summary>Clips by name.</summary>
public sealed class AudioContainerSO
{
    public required Clip[] clips;

    public Clip? GetClip(string clipName)
    {
        var clip = Array.Find(clips, c => c.Name == clipName);
        if (clip == null) Log.Error("Clip not found: " + clipName);
        return clip;
    }
}
