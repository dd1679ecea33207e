namespace PimbrelJump;

/// <summary>Parameters of the randomly generated pacing lists.</summary>
public sealed class DataConfigB
{
    public BasicIndex Easy = new(), medium = new(), difficult = new(), EasyRevive = new();
}
