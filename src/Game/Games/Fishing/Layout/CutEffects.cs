using Games;

namespace Fishing;

/// <summary>The effects of a cut: a flash along the stroke, juice behind the pieces, drops and sparks.</summary>
static class CutEffects
{
    const float Seconds = 0.7f;

    public static void Show(SceneObject parent, Vector2 position, Vector2 direction, string juice) => SceneObject.Build("Cut", parent, fx =>
    {
        fx.Position = position;
        fx.WorldScale = Vector2.One;
        var splash = fx.At("Juice").AddSprite("juice-" + juice, Sea.Splash);
        splash.Owner.LocalRotation = 360 * Dice.Shared.NextSingle();
        GrowAndFade(splash, from: 0.3f, to: 1.15f, growSeconds: 0.15f, Seconds);

        var flash = fx.At("Flash").AddSprite("slash-cut", Sea.Blade);
        flash.Owner.LocalRotation = Angles.Of(direction);
        GrowAndFade(flash, from: 0.3f, to: 1.3f, growSeconds: 0.1f, seconds: 0.28f);

        fx.At("Drops").Burst(Sea.Pieces, 12, 0.9f, "juice-drop-" + juice).With(static p =>
        {
            p.StartSpeed = (2, 5.5f);
            p.Life = (0.4f, 0.7f);
            p.Gravity = new Vector2(0, -9);
            p.Spin = (-200, 200);
            p.PlayOnEnable = true;
        });
        fx.At("Sparks").Burst(Sea.Blade, 5, 0.9f, "slash-spark").With(static p =>
        {
            p.StartSpeed = (1, 3);
            p.Life = (0.25f, 0.5f);
            p.Spin = (-200, 200);
            p.PlayOnEnable = true;
        });
        Tweening.Call(Seconds, fx.Destroy, fx);
    });

    /// <summary>Scales a sprite up while it fades out.</summary>
    public static void GrowAndFade(SpriteRenderer renderer, float from, float to, float growSeconds, float seconds)
    {
        renderer.Owner.LocalScale = new Vector2(from);
        renderer.Owner.ScaleTo(to, growSeconds).Ease(Ease.OutQuad);
        Tweening.Value(1, 0, seconds, alpha => renderer.Tint = Color.White.WithAlpha(alpha), renderer).Ease(Ease.InQuad);
    }
}
