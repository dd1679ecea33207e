using MergeBoard;

// How the fruits in the jar react to what happens around them.
public partial class AdventureMode
{
    const float PopFrom = 0.62f, LaughSeconds = 1.1f, StartleSeconds = 0.55f, StartleReach = 1.1f;

    /// <summary>The smallest fruit that shakes the camera when it is made.</summary>
    const FruitType Heavy = FruitType.Size7;

    void Astonish(Vector2 at, FruitType made)
    {
        var radius = GetFruitItem(made)!.scale;
        foreach (var fruit in _listFruit)
        {
            if (!fruit.Exists() || fruit.hasCollided) continue;
            var way = fruit.position - at;
            var gap = way.Length() - radius - fruit.Radius();
            if (gap > StartleReach || way == Vector2.Zero) continue;
            fruit.face.Startle(StartleSeconds);
            fruit.jelly.Hit(Vector2.Normalize(way), 0.12f * (1 - MathF.Max(gap, 0) / StartleReach));
        }
        if (made >= Heavy) Quake(0.02f * (made - Heavy + 1));
    }

    void Quake(float strength)
    {
        Tweens.Kill(mainCamera.Owner, complete: true);
        mainCamera.Owner.Shake(0.3f, strength, 6);
    }

    /// <summary>Makes all faces look at the falling fruit, or else at the hanging one.</summary>
    void WatchFruit()
    {
        var falling = _listFruit.Count > 0 ? _listFruit[^1] : null;
        FruitFace.Attention = falling.Exists() && !falling.hasContacted && falling.isDropped ? falling.position
            : currentFruitObject.Exists() ? currentFruitObject.position : null;
    }
}
