namespace PimbrelJump;

/// <summary>A spiked trap that crosses the tower; touching it costs the shield or, without one, the run.</summary>
public sealed class TrapController : Component
{
    const float HeightOffset = 0.4f, CrossingSeconds = 2, RotationSeconds = 0.2f;

    public required SceneObject spriteTrap;

    /// <summary>Whether the trap came from the right.</summary>
    public bool isRight;

    /// <summary>Whether the trap has crossed the tower.</summary>
    public bool endMove;

    protected override void OnStart() => RotateObject(0);

    protected override void OnDestroy()
    {
        Tweens.Kill(Owner);
        Tweens.Kill(spriteTrap);
    }

    /// <summary>Spins the sprite. A <paramref name="yRotation"/> other than 0 reverses the direction.</summary>
    public void RotateObject(float yRotation) => spriteTrap.Spin(yRotation == 0 ? RotationSeconds : -RotationSeconds);

    public static void CallCreateCapet() => SpawnCarpet.Instance!.SpawnNewCarpet();

    public void Move(Vector2 startPos)
    {
        Owner.LocalPosition = startPos + new Vector2(0, HeightOffset);
        Owner.MoveLocalXTo(-startPos.X, CrossingSeconds).Ease(Ease.Linear).OnDone(() =>
        {
            endMove = true;
            if (!SpawnTrap.Instance!.FinishTrap()) return;
            SpawnNextSlice();
            SpawnTrap.Instance.DestroyAllTraps();
        });
    }

    protected override void OnContactBegin(Contact contact)
    {
        if (contact.OtherObject.Layer != GameManager.PimbrelMain_LayerIndex) return;
        var hero = PimbrelMain.Instance!;
        hero.rb.GravityScale = 0;
        if (ScoreController.Instance!.shield.ActiveSelf)
        {
            BreakShield();
            return;
        }
        GameManager.Instance!.gameOver = true;
        Tweens.Kill(Owner);
        hero.Die(isRight ? 1 : -1);
    }

    /// <summary>Removes the trap at the cost of the shield.</summary>
    void BreakShield()
    {
        GameManager.Instance!.isShield = false;
        ScoreController.Instance!.shield.ActiveSelf = false;
        Get<Collider>().IsOn = false;
        if (SpawnTrap.Instance!.FinishTrap())
        {
            SpawnTrap.Instance.isJustTrap = true;
            SpawnNextSlice();
        }
        Owner.ActiveSelf = false;
    }

    /// <summary>Resumes the tower once the last trap is gone.</summary>
    static void SpawnNextSlice()
    {
        PimbrelMain.Instance!.isLanding = false;
        CallCreateCapet();
    }
}
