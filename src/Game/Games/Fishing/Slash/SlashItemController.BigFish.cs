using System.Collections;
using duzero.sdk;

namespace Fishing;

// The first hit freezes the big fish in mid-air; then every swipe counts until its time is over.
public sealed partial class SlashItemController
{
    const int PointsPerHit = 10;
    const float HitSeconds = 4, ZoomedHalfHeight = 3, HitShake = 0.25f, TextHeight = 0.23f;

    static readonly string[] colors = ["lemon", "sky", "leaf", "grape", "tangerine"];
    static readonly Color BigFishColor = new(1, 0, 1);

    /// <summary>The last stroke that hit the big fish; each stroke counts only once.</summary>
    int lastStroke;

    public int slashCount { get; private set; }

    /// <summary>Particles that are shown where the blade hits the big fish.</summary>
    public Particles? hitFX;

    void HandleHit(BladeController blade, Vector2 direction)
    {
        if (blade.StrokeCount == lastStroke) return;
        lastStroke = blade.StrokeCount;
        if (slashCount == 0) Freeze(blade);
        else ReactToHit(blade, direction);
        slashCount++;
        var text = slashCount == 1 ? LocalisedText.Phrase("fishing_hit_x", slashCount) : LocalisedText.Phrase("fishing_hits_x", slashCount);
        PointPoolController.Instance!.CreateTextSpecialPopup(ScreenPosition + new Vector2(0, TextHeight * Screen.Height), text,
            BigFishColor);
    }

    void Freeze(BladeController blade)
    {
        Owner.Parent!.Get<Body>().FreezePosition = Owner.Parent.Get<Body>().FreezeRotation = true;
        BucketController.Instance!.timeEnd = Time.Now + HitSeconds;
        SoundManager.Instance.PlaySFX("Slash");
        GameManager.Instance!.FreezeTime(0.06f);
        GameManager.Instance!.Zoom(Owner.Parent.Position, ZoomedHalfHeight, 0.2f);
        Run(Finish(blade));
    }

    void ReactToHit(BladeController blade, Vector2 direction)
    {
        if (hitFX != null) hitFX.Emit(hitFX.Burst, hitFX.Owner.FromWorld(blade.Owner.Position));
        SoundManager.Instance.PlaySFX(Assets.Clip("Slash"), 1, 1 + Math.Min(slashCount, 30) * 0.025f);
        GameHelper.Instance.OrNull()?.Vibrate(Type_vibreate.Vib_Light);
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
        Burst(Owner.Parent!.Position);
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
