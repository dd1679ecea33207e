namespace Fazzle;

/// <summary>The line wraps itself round a figure with corners.</summary>
public sealed class DrawAll : LineWrapping
{
    public required SpriteRenderer sprite;

    protected override float SecondsPerPoint => 0.1f;
}
