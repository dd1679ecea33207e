namespace PimbrelJump;

/// <summary>One slice of a stone run.</summary>
public sealed class InitLevelMapStone
{
    public float timeSpawn, timeMove;
    public bool T, TW, TU;
}
