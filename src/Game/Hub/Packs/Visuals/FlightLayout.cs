/*
 * Builds the objects for three reward animations and connects them to the components that play
 * them. The parts that move start out inactive, and each component shows them when its animation
 * is started. The caller keeps the returned component and starts it with Visual, VisualFly or
 * SetBonusTime.
 */
namespace Snarvel;

/// <summary>Layouts of the animations for rewards that arrive.</summary>
public static class FlightLayout
{
    /// <summary>Adds reward flights to a layer; their target is set before each flight.</summary>
    public static VisualFlyCurve AddRewardFlight(this SceneObject layer)
    {
        // Stays hidden, as it is only cloned; Visual activates each clone.
        var template = layer.AddResUI("Reward", size: 190);
        template.Owner.ActiveSelf = false;
        // The bows need no position here, since Visual places them anew for each flight. The curve
        // scales the velocity of 1500 to 750 at the start and 2250 at the end.
        return layer.Add(new VisualFlyCurve
        {
            holder = layer,
            targetPosition = layer,
            resPrefab = template,
            velocity = 1500,
            curve = new Curve((0, 0.5f), (1, 1.5f)),
            controlPoint = layer.Ui("Bow1"),
            controlPoint1 = layer.Ui("Bow2"),
            pathType = VisualFlyCurve.CurveType.Cubic,
            offsetStart = new Vector2(-420, 160),
            offsetEnd = new Vector2(260, 420),
        });
    }

    public static VisualFlyStarBuiding AddStarFlight(this SceneObject parent, Vector2 from, SceneObject target)
    {
        // Common parent of the star, its markers and its sparks. The flight converts its target to
        // this object's coordinates, so they must all stay direct children.
        var effect = parent.UiFill("StarFlight");
        var swell = Sparks(effect, "Swell", 14);
        var star = effect.Ui("Star", from.X, from.Y, 170, 170);
        var trail = star.Ui("Trail");
        trail.Add(new Particles
        {
            Sprites = [Assets.Sprite("art/ui/fx-sparkle")],
            Rate = 40,
            Loop = true,
            PlayOnEnable = true,
            StayBehind = true,
            StartSize = (24, 60),
            StartSpeed = (10, 70),
            Life = (0.3f, 0.6f),
            StartColor = (Palette.Lemon, Color.White),
        });
        var image = star.UiFill("Image").Picture("art/ui/icon-star");
        star.ActiveSelf = false;
        // The bows are fixed relative to the start: from (0, -300), they are at (-420, -60) and
        // (-200, 400).
        return effect.Add(new VisualFlyStarBuiding
        {
            startPosition = effect.Ui("From", from.X, from.Y),
            endPosition = target,
            targetFly = target,
            StarObject = star,
            controlPoint = effect.Ui("Bow1", from.X - 420, from.Y + 240),
            controlPoint1 = effect.Ui("Bow2", from.X - 200, from.Y + 700),
            pathType = VisualFlyCurve.CurveType.Cubic,
            velocity = 1500,
            rotation = -720,
            curve = new Curve((0, 0.5f), (1, 1.5f)),
            obj_Trail = trail,
            obj_Image = image,
            vfx_Scale = swell,
            vfx_Boom = Sparks(effect, "Boom", 26),
            clip_starCompeleted = Assets.Clip("SFX_StarCompeleted"),
            clip_starTrail = Assets.Clip("Fairy"),
            clip_starEnd = Assets.Clip("SFX_StarDone"),
        });
    }

    /// <summary>
    /// Uses two objects: the component sits on the outer one and switches it on and off, while the
    /// plate inside is scaled together with its clock and text.
    /// </summary>
    public static VisualBonusTimeLevel AddBonusTime(this SceneObject parent)
    {
        var effect = parent.Ui("BonusTime", 0, 0, 420, 220);
        var plate = effect.UiFill("Plate").Picture("art/ui/counter");
        plate.Ui("Clock", -110, 6, 210, 210).Picture("art/ui/icon-timer");
        var seconds = plate.Ui("Seconds", 80, 4, 220, 130).Text("", 100, Palette.Lemon, outline: 12);
        effect.ActiveSelf = false;
        return effect.Add(new VisualBonusTimeLevel { obj = plate, txtBonusTime = seconds.Get<Label>() });
    }

    /// <summary>
    /// Neither loops nor is set to play when enabled; the star flight calls Play when it needs the
    /// burst.
    /// </summary>
    static Particles Sparks(SceneObject parent, string name, int count) => parent.Ui(name).Add(new Particles
    {
        Sprites = [Assets.Sprite("art/ui/fx-sparkle")],
        Burst = count,
        Duration = 0,
        StartSize = (30, 80),
        StartSpeed = (250, 700),
        Life = (0.35f, 0.7f),
        Drag = 2,
        StartColor = (Palette.Lemon, Color.White),
    });
}
