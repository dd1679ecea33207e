using MergeBoard;

/// <summary>A rock that splits in two several times before its pieces can be broken.</summary>
public sealed class Rock : BaseItem
{
    const float PieceScale = 0.85f, SplitTime = 0.1f, SpeedFactor = 0.4f;

    public int splitLimit = 3;
    public int currentSplitCount;
    public required SpriteRenderer picture;

    public override void TakeDamage(int damage)
    {
        if (IsBroken) return;
        AudioManager.Instance?.PlayOneShot("Rock");
        adventureMode?.bursts.Play(BurstLayout.Rock, Owner.Position, Owner.LocalScale.X);
        if (currentSplitCount < splitLimit)
        {
            Split(-0.1f);
            Split(0.1f);
        }
        else
        {
            adventureMode?.CheckMission(id, ItemType.Object, 1, Owner.Position);
        }
        healthPoint -= damage;
        DestroyObject();
    }

    public override void Clear() { }

    void Split(float offsetX)
    {
        var piece = Templates.Create(ObjectLayout.PathOf(id), Owner.Parent)!;
        piece.Position = Owner.Position + new Vector2(offsetX, 0);
        piece.Rotation = Owner.Rotation;
        piece.LocalScale = PieceScale * Owner.LocalScale;
        var rock = piece.Get<Rock>();
        rock.Initialize(adventureMode!);
        rock.currentSplitCount = currentSplitCount + 1;
        if (rock.currentSplitCount == splitLimit) rock.ShowRubble();
        var displacement = new Vector2((0.5f + Dice.Shared.NextSingle()) * offsetX, 0.5f + 0.5f * Dice.Shared.NextSingle());
        piece.Get<Body>().Velocity = displacement / SplitTime * SpeedFactor;
    }

    void ShowRubble()
    {
        // The sprites of the last pieces are drawn at their final size, but the object has shrunk with every split.
        const float spriteScale = 0.58f;
        picture.Sprite = Assets.Sprite($"art/merge/rock-piece-{Dice.Shared.Next(1, 9)}");
        picture.Owner.LocalScale = new Vector2(1 / spriteScale);
    }
}
