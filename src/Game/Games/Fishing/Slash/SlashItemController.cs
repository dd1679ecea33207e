namespace Fishing;

/// <summary>What happens when the blade meets a thing: one cut, or the many hits of the big fish. It sits on the collider's object.</summary>
public sealed partial class SlashItemController : Component
{
    const float Apart = 1.6f, CutSpin = 140;

    /// <summary>The intact picture, and its pieces, each with a body.</summary>
    public SceneObject whole = null!, sliced = null!;

    /// <summary>Makes the splash of a cut: a parent, a place, the way of the blade.</summary>
    public Action<SceneObject, Vector2, Vector2>? slashedFx;
    public FishType fishtype;
    public Collider fishCol = null!;

    protected override void OnEnable() => Owner.Parent!.Children[0].ActiveSelf = true;

    /// <summary>The blade entered it.</summary>
    public void Meet(BladeController blade)
    {
        if (!fishCol.IsLive) return;
        var way = blade.direction.Length() > 1e-5f ? Vector2.Normalize(blade.direction) : Vector2.Zero;
        if (fishtype == FishType.Special)
        {
            BeHit(blade, way);
            return;
        }
        if (Owner.Tag == Tags.Fish) blade.HandleCombo();
        else if (Owner.Tag == Tags.Trash) blade.comboCount = 0;
        Slice(way, blade.Owner.Position, blade.sliceForce, 1 + BladeController.PitchStep * Math.Max(blade.comboCount - 1, 0));
    }

    /// <summary>Lets it fall apart along the way of the blade.</summary>
    public void Slice(Vector2 direction, Vector2 position, float force, float pitch = 1)
    {
        fishCol.IsOn = false;
        whole.ActiveSelf = false;
        sliced.ActiveSelf = true;
        var points = fishtype == FishType.Special ? slashCount * PointsPerHit : Get<ItemMovingController>()!.point;
        if (fishtype == FishType.Special) PointPoolController.Instance!.CreatePointPopup(ScreenPlace, points, BigFishColor);
        else PopupAddPoint(position, points);
        slashedFx?.Invoke(Owner.Parent!, Owner.Parent!.Position, direction);
        SoundManager.Instance.PlaySFX(Assets.Clip("Slash"), 1, pitch);
        Part(direction, force);
        Owner.Parent!.Children[0].ActiveSelf = false;
        UISlash.Instance!.UpdateScore(points);
        if (Owner.Tag == Tags.Gift) UISlash.Instance.hasGift = true;
    }

    public void PopupAddPoint(Vector2 position, int point) => PointPoolController.Instance!.CreatePointPopup(Camera.Main!.ToScreen(position), point);

    /// <summary>The drawn cut is turned into the stroke, and the pieces leave it to both sides.</summary>
    void Part(Vector2 direction, float force)
    {
        var root = Owner.Parent!;
        var flight = root.Get<Body>();
        var velocity = flight?.Velocity ?? Vector2.Zero;
        if (flight != null) flight.Simulated = false;
        if (whole.LocalScale.X < 0) sliced.LocalScale = new Vector2(-1, 1);
        if (direction != Vector2.Zero)
        {
            var stroke = MathF.Atan2(direction.Y, direction.X) * (180 / MathF.PI) - 90;
            sliced.Rotation = root.Rotation + HalfTurnRest(stroke - root.Rotation);
        }
        foreach (var piece in sliced.GetAllBelow<Body>())
        {
            var aside = piece.Owner.Position - sliced.Position;
            aside = aside == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(aside);
            piece.Velocity = velocity + direction * force + aside * Apart;
            piece.Spin = CutSpin * (Dice.Shared.NextSingle() + 0.3f) * MathF.Sign(aside.X);
        }
    }

    /// <summary>The same line, turned by less than a quarter.</summary>
    static float HalfTurnRest(float degrees) => MathF.IEEERemainder(degrees, 180);

    Vector2 ScreenPlace => Camera.Main!.ToScreen(Owner.Parent!.Position);
}
