namespace Fishing;

/// <summary>Shows a catch above the water for a moment, then drops it into the bucket.</summary>
public sealed class CatchShow : Component
{
    const float Seconds = 1, Rise = 0.35f, Drop = 0.4f, SmallScale = 0.35f;

    static readonly Vector2 shownAt = new(0.1f, 2.9f);

    public void CatchFish(SceneObject bucket)
    {
        var items = Owner.Children.ToArray();
        for (var i = 0; i < items.Length; i++) Spread(items[i], i - (items.Length - 1) / 2f);
        var pail = bucket.Get<BucketController>()!;
        Owner.MoveTo(shownAt, Rise).Ease(Ease.OutBack);
        // The bucket may be on its way to the sky by now.
        Tweening.Value(0, 1, Drop, t => Owner.Position = Vector2.Lerp(shownAt, pail.Mouth, t) + new Vector2(0, 2 * t * (1 - t)), Owner).Delay(Seconds - Drop).Ease(Ease.InQuad);
        Owner.ScaleTo(SmallScale, Drop).Delay(Seconds - Drop).Ease(Ease.InQuad);
        After(Seconds, () =>
        {
            foreach (var item in items) pail.Take(item);
            Owner.Destroy();
        });
    }

    static void Spread(SceneObject item, float place)
    {
        Tweens.Kill(item);
        item.MoveLocalTo(new Vector2(place * 0.7f, 0), Rise).Ease(Ease.OutBack);
        item.RotateTo(-12 * place, Rise);
        // The bucket is narrower than a large catch.
        item.MoveLocalTo(Vector2.Zero, Drop).Delay(Seconds - Drop).Ease(Ease.InQuad);
    }
}
