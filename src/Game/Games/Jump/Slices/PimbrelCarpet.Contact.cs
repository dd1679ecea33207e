namespace PimbrelJump;

public partial class PimbrelCarpet
{
    /// <summary>
    /// Whether the hero is touching the slice. Maintained by <see cref="SliceContacts"/>, so that each contact begins only once.
    /// </summary>
    public bool isTouched;

    Vector2 lastPosition;

    /// <summary>Returns the slice's position at a fraction of its movement since the last frame.</summary>
    public Vector2 PositionAt(float t) => Vector2.Lerp(lastPosition, Owner.LocalPosition, t);

    protected override void OnEnable() => RecordPosition();

    public void RecordPosition() => lastPosition = Owner.LocalPosition;

    /// <summary>
    /// Handles a contact with the hero. The hero's angle above the slice decides whether this is a landing or a collision.
    /// </summary>
    public void HandleContact(PimbrelMain hero)
    {
        hero.StopSinking();
        if (checkBack) ResumeRun();
        if (Game.gameOver) return;
        if (Owner == Game.floorCarpet)
        {
            hero.StopMove();
            hero.TouchDown();
            hero.Ground();
            Sounds.PlayHitSound();
            return;
        }

        Reveal();
        var angle = AngleTo(hero.Owner.Position);
        if (!isMoving)
        {
            LandAgain(hero);
            return;
        }

        isMoving = false;
        CanvasManager.instance!.JumpWarningGUI.HideAll();
        // A hero that hits the slice from below has not landed.
        if (angle <= Game.angleCollisonEnterThreshHole && hero.Owner.Position.Y > Owner.Position.Y) LandOn(hero, angle);
        else if (Game.awaitsHop) MoveBack(SendBackSeconds);
        else if (Game.isShield) BreakShield(hero);
        else Kill(hero);
    }

    /// <summary>Resumes the run, which was waiting for this slice.</summary>
    public void ResumeRun()
    {
        checkBack = false;
        Game.IsStart = true;
        SpawnFactory.Instance!.PlayAllCarpetIsLife();
    }

    float AngleTo(Vector2 position)
    {
        var offset = position - landingMark.Position;
        var distance = offset.Length();
        return distance < 1e-15f ? 0 : MathF.Acos(Math.Clamp(offset.Y / distance, -1, 1)) * (180 / MathF.PI);
    }

    /// <summary>Lands the hero on a slice that it has touched before.</summary>
    void LandAgain(PimbrelMain hero)
    {
        hero.StopMove();
        hero.TouchDown();
        islife = false;
        Sounds.PlayCurentJumpPerfectSound();
        if (Game.listCarpetPerfect.Count > 0) CallListCarpetPerfect();
        Sounds.PlayHitSound();
        hero.animator.SetTrigger("Bounce");
    }

    void Kill(PimbrelMain hero)
    {
        islife = false;
        Game.gameOver = true;
        StopMove();
        hero.Die(isRight ? 1 : -1);
        Tweens.Kill(rod.Parent!);
    }

    /// <summary>Breaks the shield instead of killing the hero, and sends the slice back to slide in again.</summary>
    void BreakShield(PimbrelMain hero)
    {
        ScoreController.Instance!.shield.ActiveSelf = false;
        Tweens.Kill(Owner);
        fxBreakShield.Owner.Position = hero.Owner.Position;
        fxBreakShield.Owner.ActiveSelf = true;
        fxBreakShield.Play("break").OnComplete = () => fxBreakShield.Owner.ActiveSelf = false;
        MoveBack(SendBackSeconds);
        Game.SwitchToSlowPace();
        hero.LandingSuccessful(this);
        Game.EndPerfeact();
    }
}
