namespace PimbrelJump;

/// <summary>How pacing lists are drawn instead of read.</summary>
public sealed class DataConfigB
{
    public BasicIndex Easy = new(), medium = new(), difficult = new(), EasyRevive = new();
}
