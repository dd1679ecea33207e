namespace Fishing;

/// <summary>Shows a catch above the water for a moment, then drops it into the bucket.</summary>
public sealed class CatchDisplay : Component
{
    const float Seconds = 1, RiseSeconds = 0.35f, DropSeconds = 0.4f, DropDelay = Seconds - DropSeconds, SmallScale = 0.35f;

    static readonly Vector2 showPosition = new(0.1f, 2.9f);

    public void CatchFish(SceneObject bucket)
    {
        var items = Owner.Children.ToArray();
        for (var i = 0; i < items.Length; i++) Spread(items[i], i - (items.Length - 1) / 2f);
        var controller = bucket.Get<BucketController>();
        Owner.MoveTo(showPosition, RiseSeconds).Ease(Ease.OutBack);
        Tweening.Value(0, 1, DropSeconds, Drop, Owner).Delay(DropDelay).Ease(Ease.InQuad);
        Owner.ScaleTo(SmallScale, DropSeconds).Delay(DropDelay).Ease(Ease.InQuad);
        After(Seconds, () =>
        {
            foreach (var item in items) controller.AddItem(item);
            Owner.Destroy();
        });

        // Aims at the bucket's current position, as it may already be moving to the sky.
        void Drop(float t) => Owner.Position = Vector2.Lerp(showPosition, controller.Mouth, t) + new Vector2(0, 2 * t * (1 - t));
    }

    static void Spread(SceneObject item, float offset)
    {
        Tweens.Kill(item);
        item.MoveLocalTo(new Vector2(offset * 0.7f, 0), RiseSeconds).Ease(Ease.OutBack);
        item.RotateTo(-12 * offset, RiseSeconds);
        // Gathers the items again, as the bucket is narrower than a large catch.
        item.MoveLocalTo(Vector2.Zero, DropSeconds).Delay(DropDelay).Ease(Ease.InQuad);
    }
}
