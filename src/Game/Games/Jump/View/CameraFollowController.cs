namespace PimbrelJump;

/// <summary>Keeps the camera on the hero and scrolls the background as the tower grows.</summary>
public sealed partial class CameraFollowController : SceneSingleton<CameraFollowController>
{
    const float ScrollStep = 25, FollowSeconds = 0.2f;
    const float FreezeSeconds = 0.07f, ShakeSeconds = 0.3f, ShakeStrength = 0.14f;
    const int HomeSteps = 6;

    static readonly Vector2 flightOffset = new(0, -1);

    /// <summary>The background image, which scrolls down on a separate canvas.</summary>
    public UiRect background = null!;

    /// <summary>Duration of the camera's step after a landing, in seconds.</summary>
    public float moveTime = 0.3f;
    public Ease easeType = Ease.OutQuad;
    public Vector2 offset = new(0, 1.5f), camearaInitPosition = new(0, -1);

    /// <summary>Y position of the background at the start and at the end of its scroll.</summary>
    public float oldPosY, maxY = -2373;

    /// <summary>Number of steps scrolled in this run.</summary>
    public int count;

    Vector2 vel;

    protected override void OnCreate()
    {
        base.OnCreate();
        oldPosY = background.AnchoredPosition.Y;
        _backGrounImg = background.Owner.Get<Image>();
        Owner.LocalPosition = camearaInitPosition;
    }

    /// <summary>Moves the camera up after a landing, and scrolls the background.</summary>
    public void MoveUpperOneTime(int step, float time)
    {
        Owner.MoveLocalTo(HeroPosition + offset, time).Ease(easeType);
        Scroll(time);
    }

    /// <summary>Scrolls the background by one step, and changes the map every so many steps.</summary>
    public void Scroll(float time)
    {
        count++;
        GameManager.Instance!.ChangeMapIfDue(count);
        if (GameManager.Instance.currentMap == Map.Home && count > HomeSteps) return;
        height = savePosY = MathF.Max(height - ScrollStep, maxY);
        checkMaxPosY = height == maxY;
        Tweens.Kill(background.Owner);
        background.Owner.AnchorYTo(height, time).Ease(easeType);
    }

    /// <summary>Freezes the world for a moment and shakes the camera, as the hero is knocked off.</summary>
    public void ShakeOnHit()
    {
        Tweens.Kill(Owner);
        Owner.Shake(ShakeSeconds, ShakeStrength, 6);
        GameManager.Instance!.FreezeTime(FreezeSeconds);
    }

    /// <summary>Returns the camera to the bottom of the tower for another run.</summary>
    public void ResetCamera()
    {
        Tweens.Kill(Owner);
        Tweens.Kill(background.Owner);
        checkMaxPosY = true;
        count = 0;
        Owner.LocalPosition = camearaInitPosition;
    }

    /// <summary>
    /// Follows the hero smoothly in each frame of a flight. The camera never moves down, as there is nothing to see below.
    /// </summary>
    public void LockFollow()
    {
        Tweens.Kill(Owner);
        var target = HeroPosition + offset + flightOffset;
        target.Y = MathF.Max(target.Y, Owner.LocalPosition.Y);
        Owner.LocalPosition = SmoothDamp(Owner.LocalPosition, target, ref vel, FollowSeconds, Time.Delta);
    }

    static Vector2 HeroPosition => PimbrelMain.Instance!.Owner.LocalPosition with { X = 0 };

    /// <summary>Returns the next position on the way to a target, as if pulled by a critically damped spring.</summary>
    static Vector2 SmoothDamp(Vector2 from, Vector2 to, ref Vector2 velocity, float smoothTime, float deltaTime)
    {
        var stiffness = 2 / smoothTime;
        var decay = MathF.Exp(-stiffness * deltaTime);
        var displacement = from - to;
        var change = (velocity + stiffness * displacement) * deltaTime;
        velocity = (velocity - stiffness * change) * decay;
        return to + (displacement + change) * decay;
    }
}
