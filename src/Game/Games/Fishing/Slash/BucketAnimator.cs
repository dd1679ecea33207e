namespace Fishing;

/// <summary>Animates the bucket: on the boat, up into the sky, and back.</summary>
public sealed class BucketAnimator : Component
{
    const int FullCount = 6;
    const float BoatScale = 0.52f, SkyScale = 1.1f, FlightSeconds = 1.1f, FlightDelay = 0.3f;

    /// <summary>Position of the bucket's base in the sky.</summary>
    static readonly Vector2 skyPosition = new(0, 4.37f);

    /// <summary>The object that is squashed; its origin is at the base.</summary>
    public required SceneObject visual;
    public required SpriteRenderer picture;

    /// <summary>The bucket's front wall, drawn over the items that fly out of the bucket in the sky.</summary>
    public required SceneObject front;
    public required Sprite empty, filling, full;

    Vector2 originPos;

    protected override void OnCreate()
    {
        originPos = Owner.Position;
        GoHome();
    }

    /// <summary>Shows how full the bucket is.</summary>
    public void Fill(int count)
    {
        picture.Sprite = count switch
        {
            0 => empty,
            < FullCount => filling,
            _ => full,
        };
        if (count > 0) Jolt();
    }

    public void SlashMode()
    {
        Tweens.Kill(Owner);
        front.ActiveSelf = true;
        Owner.MoveTo(skyPosition, FlightSeconds).Delay(FlightDelay).Ease(Ease.InOutSine);
        Owner.ScaleTo(SkyScale, FlightSeconds).Delay(FlightDelay).Ease(Ease.InOutSine);
    }

    public void GoHome()
    {
        Tweens.Kill(Owner);
        front.ActiveSelf = false;
        Owner.Position = originPos;
        Owner.LocalScale = new Vector2(BoatScale);
    }

    /// <summary>Squashes the bucket for a moment, as an item drops in or flies out.</summary>
    public void Jolt()
    {
        Tweens.Kill(visual);
        visual.LocalScale = new Vector2(1.1f, 0.86f);
        visual.ScaleTo(1, 0.35f).Ease(Ease.OutElastic);
    }
}
