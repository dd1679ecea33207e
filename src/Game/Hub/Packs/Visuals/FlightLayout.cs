namespace Snarvel;

/// <summary>Layouts of the animations for rewards that arrive.</summary>
public static class FlightLayout
{
    /// <summary>Adds reward flights to a layer; their target is set before each flight.</summary>
    public static VisualFlyCurve AddRewardFlight(this SceneObject layer)
    {
        var template = layer.AddResUI("Reward", size: 190);
        template.Owner.ActiveSelf = false;
        return layer.Add<VisualFlyCurve>(f =>
        {
            (f.holder, f.resPrefab, f.velocity, f.curve) = (layer, template, 1500, new Curve((0, 0.5f), (1, 1.5f)));
            (f.controlPoint, f.controlPoint1) = (layer.Ui("Bow1"), layer.Ui("Bow2"));
            (f.pathType, f.offsetStart, f.offsetEnd) = (VisualFlyCurve.CurveType.Cubic, new Vector2(-420, 160), new Vector2(260, 420));
        });
    }

    public static VisualFlyStarBuiding AddStarFlight(this SceneObject parent, Vector2 from, SceneObject target)
    {
        var effect = parent.UiFill("StarFlight");
        var swell = Sparks(effect, "Swell", 14);
        var star = effect.Ui("Star", from.X, from.Y, 170, 170);
        var trail = star.Ui("Trail");
        trail.Add<Particles>(static p =>
        {
            (p.Sprites, p.Rate, p.Loop, p.PlayOnEnable, p.StayBehind) = ([Assets.Sprite("art/ui/fx-sparkle")], 40, true, true, true);
            (p.StartSize, p.StartSpeed, p.Life, p.StartColor) = ((24, 60), (10, 70), (0.3f, 0.6f), (Palette.Lemon, Color.White));
        });
        var image = star.UiFill("Image").Picture("art/ui/icon-star");
        star.ActiveSelf = false;
        return effect.Add<VisualFlyStarBuiding>(f =>
        {
            (f.startPosition, f.endPosition, f.targetFly, f.StarObject) = (effect.Ui("From", from.X, from.Y), target, target, star);
            (f.controlPoint, f.controlPoint1) = (effect.Ui("Bow1", from.X - 420, from.Y + 240), effect.Ui("Bow2", from.X - 200, from.Y + 700));
            (f.pathType, f.velocity, f.rotation, f.curve) = (VisualFlyCurve.CurveType.Cubic, 1500, -720, new Curve((0, 0.5f), (1, 1.5f)));
            (f.obj_Trail, f.obj_Image, f.vfx_Scale, f.vfx_Boom) = (trail, image, swell, Sparks(effect, "Boom", 26));
            (f.clip_starCompeleted, f.clip_starTrail, f.clip_starEnd) = (Assets.Clip("SFX_StarCompeleted"), Assets.Clip("Fairy"), Assets.Clip("SFX_StarDone"));
        });
    }

    public static VisualBonusTimeLevel AddBonusTime(this SceneObject parent)
    {
        var effect = parent.Ui("BonusTime", 0, 0, 420, 220);
        var plate = effect.UiFill("Plate").Picture("art/ui/counter");
        plate.Ui("Clock", -110, 6, 210, 210).Picture("art/ui/icon-timer");
        var seconds = plate.Ui("Seconds", 80, 4, 220, 130).Text("", 100, Palette.Lemon, outline: 12);
        effect.ActiveSelf = false;
        return effect.Add<VisualBonusTimeLevel>(b => (b.obj, b.txtBonusTime) = (plate, seconds.Get<Label>()!));
    }

    static Particles Sparks(SceneObject parent, string name, int count) => parent.Ui(name).Add<Particles>(p =>
    {
        (p.Sprites, p.Burst, p.Duration) = ([Assets.Sprite("art/ui/fx-sparkle")], count, 0);
        (p.StartSize, p.StartSpeed, p.Life, p.Drag, p.StartColor) = ((30, 80), (250, 700), (0.35f, 0.7f), 2, (Palette.Lemon, Color.White));
    });
}
