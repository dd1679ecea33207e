namespace Fazzle;

/// <summary>Cars on a track that crosses itself.</summary>
public sealed class CarGame8 : CarLoop
{
    protected override float SecondsToWin => 1.5f;
    protected override bool HidesFrameAd => true;
}
