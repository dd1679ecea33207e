using System.Collections;

namespace Fishing;

public sealed partial class BucketController
{
    const float ThrownScale = 1.2f, ThrownGravity = 0.7f, MaxSpin = 70;
    const float ScaleInside = 0.35f, SecondsToGrow = 0.2f;
    const float SecondsToBigFish = 2, SecondsForBigFish = 3, SecondsToEnd = 3;

    public void FireFish(SceneObject item)
    {
        var size = spawnArea.Size;
        var offsetX = (Dice.Shared.NextSingle() - 0.5f) * size.X;
        item.ActiveSelf = true;
        item.Position = Mouth + new Vector2(offsetX, (Dice.Shared.NextSingle() - 0.5f) * size.Y);
        // Tilts the item towards the centre, so that it flies that way.
        item.LocalRotation = Dice.Between(minAngle, maxAngle) * (offsetX > 0 ? 1 : -1);
        Throw(item, Dice.Between(minForce, maxForce)).Spin = Dice.Between(-MaxSpin, MaxSpin);
    }

    public void FireBigFish(SceneObject item)
    {
        item.Position = Mouth;
        Throw(item, (minForce + maxForce) / 2);
        SoundManager.Instance.PlaySFX("Throw");
    }

    Body Throw(SceneObject item, float force)
    {
        item.WorldScale = new Vector2(ThrownScale);
        // The item starts small, as a large one would stick out of the bucket.
        var whole = item.FindBelow<SlashItemController>()!.whole;
        var size = whole.LocalScale;
        whole.LocalScale = ScaleInside * size;
        whole.ScaleTo(size, SecondsToGrow);
        item.FindBelow<Collider>()!.IsOn = true;
        var body = item.GetOrAdd<Body>();
        body.GravityScale = ThrownGravity;
        body.ApplyImpulse(Angles.Direction(item.Rotation + 90) * force);
        animator.Jolt();
        return body;
    }

    IEnumerator End()
    {
        if (haveGift)
        {
            yield return Wait.Seconds(SecondsToBigFish);
            Game.ChangeTimeTrail(GameManager.LongTrail);
            giftTrans = bigFish(Owner.Parent!);
            FireBigFish(giftTrans);
            timeEnd = Time.Now + SecondsForBigFish;
            while (Time.Now < timeEnd) yield return Wait.Frame;
            haveGift = false;
        }
        yield return Wait.Seconds(SecondsToEnd);
        if (giftTrans.Exists()) giftTrans.Destroy();
        foreach (var item in Owner.Children) item.ActiveSelf = false;
        animator.GoHome();
        var panel = UISlash.Instance!;
        if (hasReachedGoal) panel.uiNewItem.Initialize();
        else panel.EndGame();
    }
}
