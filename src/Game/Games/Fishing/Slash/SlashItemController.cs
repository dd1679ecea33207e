using System.Collections;
using duzero.sdk;
using Games;

namespace Fishing;

/// <summary>
/// Lets the blade cut an item in two or, if it is the big fish, hit it many times. The component is on the collider's object.
/// </summary>
public sealed class SlashItemController : Component
{
    const float SeparationSpeed = 1.6f, CutSpin = 110, PieceGravity = 0.9f, MaxOffset = 0.18f;
    const int PointsPerHit = 10;
    const float HitSeconds = 4, ZoomedHalfHeight = 3, HitShake = 0.25f, TextHeight = 0.23f;

    static readonly string[] colors = ["lemon", "sky", "leaf", "grape", "tangerine"];
    static readonly Color bigFishColor = new(1, 0, 1);

    /// <summary>The visual of the whole item.</summary>
    public required SceneObject whole;

    /// <summary>The sprite that is cut. Missing for the gift, which the big fish replaces before anything can cut it.</summary>
    public SceneObject? sliced;

    /// <summary>The inside that a cut reveals; missing if nothing can be cut.</summary>
    public Sprite? inside;

    /// <summary>Creates the splash of a cut; takes a parent, a position and the direction of the blade.</summary>
    public required Action<SceneObject, Vector2, Vector2> slashedFx;
    public required Collider fishCol;
    public FishType fishtype;

    /// <summary>Particles that are shown where the blade hits the big fish.</summary>
    public Particles? hitFX;

    /// <summary>The last stroke that hit the big fish; each stroke counts only once.</summary>
    int lastStroke;

    public int slashCount { get; private set; }

    /// <summary>The item's root object, which is thrown and carries the body.</summary>
    SceneObject Root => Owner.Parent!;

    Vector2 ScreenPosition => Camera.Main!.ToScreen(Root.Position);

    /// <summary>Cuts the item, or counts a hit on the big fish, after the blade has moved through it.</summary>
    public void HandleCut(BladeController blade)
    {
        // An item without a body was not caught: it is still swimming while the camera leaves the sea.
        if (!fishCol.IsLive || Root.GetOrNull<Body>() == null) return;
        var direction = ItemMovingController.Normalize(blade.direction);
        if (fishtype == FishType.Special)
        {
            HandleHit(blade, direction);
            return;
        }
        if (Owner.Tag == Tags.Fish) blade.HandleCombo();
        else if (Owner.Tag == Tags.Trash) blade.ResetCombo();
        Slice(direction, blade.Owner.Position, blade.sliceForce, 1 + BladeController.PitchStep * Math.Max(blade.comboCount - 1, 0));
    }

    /// <summary>Cuts the item in two along the direction of the blade, and adds its points to the score.</summary>
    public void Slice(Vector2 direction, Vector2 position, float force, float pitch = 1)
    {
        fishCol.IsOn = false;
        whole.ActiveSelf = false;
        sliced?.ActiveSelf = true;
        var points = fishtype == FishType.Special ? slashCount * PointsPerHit : Get<ItemMovingController>().point;
        if (fishtype == FishType.Special) PointPoolController.Instance!.CreatePointPopup(ScreenPosition, points, bigFishColor);
        else PopupAddPoint(position, points);
        slashedFx(GameManager.Instance!.Owner, Root.Position, direction);
        SoundManager.Instance.PlaySFX(Assets.Clip("Slash"), 1, pitch);
        Split(direction == Vector2.Zero ? Vector2.UnitX : Vector2.Normalize(direction), position, force);
        UISlash.Instance!.UpdateScore(points);
    }

    public void PopupAddPoint(Vector2 position, int point) =>
        PointPoolController.Instance!.CreatePointPopup(Camera.Main!.ToScreen(position), point);

    /// <summary>Cuts the sprite along a unit vector, and sends the pieces off to both sides of the stroke.</summary>
    void Split(Vector2 direction, Vector2 position, float force)
    {
        if (sliced == null || inside == null) return;
        var body = Root.GetOrNull<Body>();
        var velocity = body?.Velocity ?? Vector2.Zero;
        body?.Simulated = false;
        sliced.LocalScale = new Vector2(MathF.Sign(whole.LocalScale.X), 1);
        var left = new Vector2(-direction.Y, direction.X);
        // A stroke near the edge is moved inwards, so that neither piece is a sliver.
        var offset = Vector2.Dot(position - Root.Position, left);
        var cutPosition = Root.Position + left * Math.Clamp(offset, -MaxOffset, MaxOffset);
        if (CakeCutter.Cut(sliced, cutPosition, direction, inside) is not { } cut) return;
        Launch(cut.First, velocity + direction * force + left * SeparationSpeed, CutSpin);
        Launch(cut.Second, velocity + direction * force - left * SeparationSpeed, -CutSpin);
    }

    static void Launch(SceneObject piece, Vector2 velocity, float spin)
    {
        var body = piece.Get<Body>();
        body.Kind = BodyKind.Dynamic;
        body.GravityScale = PieceGravity;
        body.Velocity = velocity;
        body.Spin = spin * (0.3f + Dice.Shared.NextSingle());
    }

    /// <summary>
    /// Counts a hit on the big fish. The first one freezes it in mid-air; then every swipe counts until its time is over.
    /// </summary>
    void HandleHit(BladeController blade, Vector2 direction)
    {
        if (blade.StrokeCount == lastStroke) return;
        lastStroke = blade.StrokeCount;
        if (slashCount == 0) Freeze(blade);
        else ReactToHit(blade, direction);
        slashCount++;
        var text = slashCount == 1 ? LocalisedText.Phrase("fishing_hit_x", slashCount) : LocalisedText.Phrase("fishing_hits_x", slashCount);
        PointPoolController.Instance!.CreateTextSpecialPopup(ScreenPosition + new Vector2(0, TextHeight * Screen.Height), text,
            bigFishColor);
    }

    void Freeze(BladeController blade)
    {
        var body = Root.Get<Body>();
        body.FreezeRotation = true;
        body.FreezePosition = true;
        BucketController.Instance!.timeEnd = Time.Now + HitSeconds;
        SoundManager.Instance.PlaySFX("Slash");
        GameManager.Instance!.FreezeTime(0.06f);
        GameManager.Instance!.Zoom(Root.Position, ZoomedHalfHeight, 0.2f);
        Run(Finish(blade));
    }

    void ReactToHit(BladeController blade, Vector2 direction)
    {
        hitFX?.Emit(hitFX.Burst, hitFX.Owner.FromWorld(blade.Owner.Position));
        SoundManager.Instance.PlaySFX(Assets.Clip("Slash"), 1, 1 + Math.Min(slashCount, 30) * 0.025f);
        GameHelper.Instance?.Vibrate(Type_vibreate.Vib_Light);
        GameManager.Instance!.ShakeView(direction.Length() * HitShake, 0.3f);
        Tweens.Kill(whole);
        whole.LocalScale = Vector2.One;
        whole.PunchScale(0.07f, 0.25f, 4);
        var pose = slashCount switch { 1 => "Idle_2", 10 => "Idle_3", 25 => "Idle_4", 35 => "Idle_5", _ => "" };
        if (pose != "") whole.FindBelow<RigRenderer>()!.Play(pose, loop: true, mix: 0.1f);
    }

    IEnumerator Finish(BladeController blade)
    {
        while (BucketController.Instance!.haveGift) yield return Wait.Frame;
        fishCol.IsOn = false;
        yield return GameManager.Instance!.Zoom(GameManager.SkyView, GameManager.ViewHalfHeight, 0.7f);
        Slice(blade.direction, blade.Owner.Position, blade.sliceForce);
        Burst(Root.Position);
    }

    /// <summary>Shows splashes in all colours, as the big fish bursts.</summary>
    static void Burst(Vector2 position)
    {
        var game = GameManager.Instance!;
        game.ShakeView(0.22f, 0.3f);
        game.FreezeTime(0.08f);
        SoundManager.Instance.PlaySFX("Confetti");
        for (var i = 0; i < colors.Length; i++)
            CutEffects.Show(game.Owner, position + Angles.Direction(360f * i / colors.Length) * 0.9f, Vector2.UnitX, colors[i]);
    }
}
