namespace PimbrelJump;

public sealed partial class PimbrelMain
{
    /// <summary>Gravity of a hop, before <see cref="gravityScale"/>; independent of <see cref="Physics.Gravity"/>.</summary>
    public const float HopGravity = -9.81f;

    /// <summary>A hop rises jumpHeight / gravityScale units.</summary>
    public float jumpHeight = 2.5f, gravityScale = 2;

    /// <summary>Vertical speed of the current hop, in units a second; positive is up.</summary>
    public float verticalVelocity;

    /// <summary>Initial speed of a hop, in units a second.</summary>
    public float velocity;

    /// <summary>Whether hop gravity is off, as the hero stands, flies or is dead.</summary>
    public bool isGrounded;

    /// <summary>Whether taps are ignored, as the hero is hopping or dropping.</summary>
    public bool isMoving;

    // Vertical speed from Physics.Gravity, which acts on the hero only after a flight, a revive or a death.
    float sinkSpeed;

    /// <summary>Seconds from the start of a hop until the hero is above the next slice.</summary>
    public float SecondsToClearSlice
    {
        get
        {
            var gravity = -HopGravity * gravityScale;
            return (velocity - MathF.Sqrt(velocity * velocity - 2 * gravity * PimbrelCarpet.CarpetHeight)) / gravity;
        }
    }

    /// <summary>Seconds for which the current hop still keeps the hero above the next slice.</summary>
    public float SecondsAboveSlice => isGrounded ? 0 : (velocity + verticalVelocity) / (-HopGravity * gravityScale) - SecondsToClearSlice;

    public void SetHop(float height, float gravity)
    {
        jumpHeight = height;
        gravityScale = gravity;
        velocity = MathF.Sqrt(2 * height * -HopGravity);
    }

    public void ClickToJump()
    {
        if (Game.isBoost || Game.gameOver || isMoving) return;
        Face(SpawnCarpet.Instance!.curDimensity ? 1 : -1);
        isMoving = true;
        Game.OnHop();
        Sounds.PlayJumpSound();
        var points = ScoreController.Instance!.currentPointToAdd;
        skeletonAnimation.Play(points < 3 ? "jump_1" : "jump_2");
        skeletonAnimation.Queue("idle", loop: true);
        if (points == 5) Sounds.PlaySeedSound();
        Jump();
        animator.SetTrigger("jump");
        takeOff.Play();
    }

    public void Jump()
    {
        isGrounded = false;
        verticalVelocity = velocity;
    }

    /// <summary>Ends every movement except a hop, and accepts taps again.</summary>
    public void StopMove()
    {
        Tweens.Kill(Owner);
        isMoving = false;
        sinkSpeed = 0;
    }

    /// <summary>Stops Physics.Gravity from acting on the hero.</summary>
    public void StopSinking() => rb.GravityScale = sinkSpeed = 0;

    /// <summary>Ends a hop; the hero stands from now on.</summary>
    public void TouchDown()
    {
        verticalVelocity = 0;
        isGrounded = true;
        isMoving = false;
    }

    // Computed exactly and once a frame, so that a hop looks smooth and is the same at every frame rate.
    protected override void OnFrame() => ApplyGravity();

    void ApplyGravity()
    {
        var hopAcceleration = isGrounded ? 0 : HopGravity * gravityScale;
        var sinkAcceleration = Physics.Gravity.Y * rb.GravityScale;
        if (hopAcceleration == 0 && sinkAcceleration == 0) return;
        var seconds = Time.Delta;
        var speed = (isGrounded ? 0 : verticalVelocity) + sinkSpeed;
        Owner.LocalPosition += new Vector2(0, (speed + (hopAcceleration + sinkAcceleration) * seconds / 2) * seconds);
        verticalVelocity += hopAcceleration * seconds;
        sinkSpeed += sinkAcceleration * seconds;
    }
}
