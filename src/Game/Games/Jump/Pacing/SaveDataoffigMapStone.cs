namespace PimbrelJump;

/// <summary>The stone slices that were picked for this run.</summary>
public sealed class SaveDataoffigMapStone
{
    public SetMapStone Easy = new(), medium = new(), difficult = new(), easyRevive = new();
}
