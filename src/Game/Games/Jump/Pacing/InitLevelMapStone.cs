namespace PimbrelJump;

/// <summary>One slice of a stone run: seconds to the next, and seconds of its slide. The flags are not used.</summary>
public sealed class InitLevelMapStone
{
    public float timeSpawn, timeMove;
    public bool T, TW, TU;
}
