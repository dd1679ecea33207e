/*
 * Adds one panel with two independent halves. On the left, buttons play an animation on the figure
 * and queue its idle loop behind it. On the right, Steering reads the pad and the button in each
 * frame and moves or scales the star itself, so neither input needs a callback.
 */
namespace Foundation;

/// <summary>An animated figure, and a touch pad that moves an object.</summary>
static class FigureSamples
{
    public static void Build(SceneObject list)
    {
        var panel = list.Section("Figures", 640);
        var hero = panel.Ui("Hero", -230, 45, 390, 408).Figure("art/hero/hero").Add<AnimationHandle>();
        hero.PlayAnimation("idle");
        panel.Sample("Wave", -355, -235, () => Once(hero, "wave"), "sky", 230);
        panel.Sample("Cheer", -105, -235, () => Once(hero, "happy"), "leaf", 230);

        var pad = panel.Ui("Pad", 240, 45, 380, 408).Picture("art/ui/panel-plum", takesPointers: true);
        var star = pad.Ui("Star", 0, 0, 130, 130).Picture("art/ui/icon-star");
        var touch = pad.Add<TouchPad>();
        // No tap action is given, because Steering polls the held state.
        var grow = panel.Sample("Hold", 240, -235, null, "strawberry", 230).Add<TouchButton>();
        pad.Add(new Steering { Pad = touch, Grow = grow, Star = star });
    }

    static void Once(AnimationHandle hero, string animation)
    {
        hero.PlayAnimation(animation, 0.1f, isLoop: false, isLastState: true);
        // Queued after the single run, so the figure returns to idling instead of stopping on the
        // last pose.
        hero.AddAnimation("idle", 0, isLoop: true, 0);
    }

    /// <summary>Moves the star with the finger, inside the pad, and lets it grow while the button is held.</summary>
    sealed class Steering : Component
    {
        public required TouchPad Pad;
        public required TouchButton Grow;
        public required SceneObject Star;

        protected override void OnFrame()
        {
            // The pad measures 380 by 408, so the centre of the star may move 120 sideways and 134
            // up or down. At normal size its half width of 65 then ends 5 units inside the edge.
            var limit = Owner.Rect.Size / 2 - new Vector2(70);
            // Converts the finger's movement from screen pixels to canvas units: if the canvas has
            // twice as many units as the screen has pixels, 10 pixels become 20 units.
            var position = Star.Rect.AnchoredPosition + Pad.delta * (Canvas.Size.Y / Screen.Height);
            Star.Rect.AnchoredPosition = Vector2.Clamp(position, -limit, limit);
            // Covers a fifth of the remaining gap per frame, so growth from 1 towards 2 runs 1.2,
            // 1.36 and so on.
            Star.LocalScale = Vector2.Lerp(Star.LocalScale, new Vector2(Grow.GetButton() ? 2 : 1), 0.2f);
        }
    }
}
