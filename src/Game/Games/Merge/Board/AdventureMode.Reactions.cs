using MergeBoard;

// How the fruits in the jar react to what happens around them.
public sealed partial class AdventureMode
{
    const float PopScale = 0.62f, LaughSeconds = 1.1f, StartleSeconds = 0.55f, StartleDistance = 1.1f;

    /// <summary>The smallest fruit that shakes the camera when it is made.</summary>
    const FruitType MinShakeSize = FruitType.Size7;

    void StartleNearby(Vector2 position, FruitType fruitType)
    {
        var radius = GetFruitItem(fruitType)!.scale;
        foreach (var fruit in _listFruit)
        {
            if (!fruit.Exists() || fruit.hasCollided) continue;
            var delta = fruit.position - position;
            var gap = delta.Length() - radius - fruit.Radius();
            if (gap > StartleDistance || delta == Vector2.Zero) continue;
            fruit.face.Startle(StartleSeconds);
            fruit.jelly.Hit(Vector2.Normalize(delta), 0.12f * (1 - MathF.Max(gap, 0) / StartleDistance));
        }
        if (fruitType >= MinShakeSize) ShakeCamera(0.02f * (fruitType - MinShakeSize + 1));
    }

    void ShakeCamera(float strength)
    {
        Tweens.Kill(mainCamera.Owner, complete: true);
        mainCamera.Owner.Shake(0.3f, strength, 6);
    }

    /// <summary>Makes all faces look at the falling fruit, or else at the hanging one.</summary>
    void UpdateLookTarget()
    {
        var lastFruit = _listFruit.Count > 0 ? _listFruit[^1] : null;
        if (lastFruit.Exists() && lastFruit.isDropped && !lastFruit.hasContacted) FruitFace.LookTarget = lastFruit.position;
        else FruitFace.LookTarget = currentFruitObject.OrNull()?.position;
    }
}
