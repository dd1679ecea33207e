namespace PimbrelJump;

/// <summary>The stealth slices that were picked for this run, in the order of the pacing lists.</summary>
public sealed class GroupCoffigStealth
{
    public LevelMapMagic Easy = new(), medium = new(), difficult = new(), easyRevive = new();
}
