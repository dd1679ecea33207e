namespace Fazzle;

/// <summary>Something that falls from the shelf.</summary>
public sealed class ObjectCatching : Component
{
    const float Speed = 5, End = -6.5f, SwaySeconds = 0.75f;

    public SpriteRenderer spriteRenderer = null!;

    /// <summary>Its kind; 0 is wanted.</summary>
    public int id;
    public float difficulty = 1;

    public void SetObject(Sprite sprite, int idObject, float diffi, float sway)
    {
        (spriteRenderer.Sprite, id, difficulty) = (sprite, idObject, diffi);
        Owner.Add<PolygonCollider>(c => (c.Corners, c.IsTrigger) = (sprite.OutlineInUnits(LevelBuilding.PixelsPerUnit), true));
        StartMove();
        if (sway > 0) Owner.MoveXTo(Owner.Position.X + sway * (Owner.Position.X > 0 ? -1 : 1), SwaySeconds).ToAndFro();
        else Owner.RotateBy(Dice.Shared.Next(-140, 140), 2).Ease(Ease.Linear);
    }

    public void StartMove() => Owner.MoveYTo(End, (Owner.Position.Y - End) / (Speed * difficulty)).Ease(Ease.Linear).OnDone(Owner.Destroy);
}
