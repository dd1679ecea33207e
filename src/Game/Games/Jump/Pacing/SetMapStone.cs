namespace PimbrelJump;

/// <summary>The slices of one stone run.</summary>
public sealed class SetMapStone
{
    public List<InitLevelMapStone> SetMap = [];
}
