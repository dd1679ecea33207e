namespace Fazzle;

/// <summary>Cars on a round track.</summary>
public sealed class CarGame : CarLoop
{
    protected override float SecondsToWin => 0.01f;
}
