namespace Fazzle;

/// <summary>Flattens a falling drop and removes it when it reaches the water.</summary>
sealed class FallingDrop : Component
{
    const float SecondsToFlatten = 0.12f;

    public required float surfaceY;

    protected override void OnFrame()
    {
        if (Owner.Position.Y > surfaceY) return;
        Get<Body>().Simulated = false;
        Owner.ScaleTo(new Vector2(1.8f, 0), SecondsToFlatten).OnDone(Owner.Destroy);
        IsOn = false;
    }
}
