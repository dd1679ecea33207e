/*
 * Adds one panel of animation components, most of which are configured here and run by themselves.
 * The first two buttons have no tap action, as the attached component is the whole demonstration.
 * Everything under the stage restarts when the stage is hidden and shown again, while the lights
 * lie outside it and are restarted through their own chain.
 */
namespace Foundation;

/// <summary>Small animations for buttons and images, which start on a tap or when their object appears.</summary>
static class MovementSamples
{
    public static void Build(SceneObject list)
    {
        var panel = list.Section("Movements", 620);
        panel.Sample("Shake", -330, 140, null).Add<UIDOFX>();
        panel.Sample("Press", 0, 140, null, "sky").Add(new ButtonScaler { endScale = new Vector2(0.8f) });

        var lamp = panel.Ui("Blink", 330, 140, 140, 140).Picture("art/ui/icon-star");
        var blink = lamp.Add(new ImageChange { listSprite = [Assets.Sprite("art/ui/icon-star-empty"), Assets.Sprite("art/ui/icon-star")] });
        blink.Fade();

        var stage = panel.Ui("Stage", 0, -40, 900, 170);
        stage.Ui("Grow", -330, 0, 130, 130).Picture("art/ui/icon-crown").Add(new DOScaleObj
        {
            duration = 0.6f,
            animCurve = new Curve((0, 0), (0.6f, 1.25f), (1, 1)),
        });
        stage.Ui("Slide", 0, 0, 130, 130).Picture("art/ui/icon-trophy").Add(new DOAnchorPosObj
        {
            start = new Vector2(-180, 0),
            end = new Vector2(0, 0),
            dur = 0.8f,
        });
        var clock = stage.Ui("Turn", 330, 0, 130, 130).Picture("art/ui/icon-timer");
        clock.Add(new DORotateRectTranformObj { angle = -20, duration = 0.8f, delay = 0.3f });

        // ToArray creates the five lights once, at x from -330 to -50. A lazy query would create
        // new ones each time it is enumerated.
        var lights = Enumerable.Range(0, 5)
            .Select(i => panel.Ui($"Light {i}", -330 + 70 * i, -200, 52, 52).Picture("art/ui/dot-off").Get<Image>()).ToArray();
        var chain = panel.Add(new SequenceAppend
        {
            listAction = [.. lights.Select(light => new DB_ActionTween { delay = 0.3f, action = () => Light(light) })],
        });
        panel.Sample("Replay", 300, -200, () =>
        {
            // All lights go dark before the chain starts over, or those already lit would show no
            // change.
            foreach (var light in lights) light.Sprite = Assets.Sprite("art/ui/dot-off");
            chain.AddTweenFrom(0);
            // Undoes the earlier turn before the stage reappears, so that the movement begins from
            // the upright position again.
            clock.LocalRotation = 0;
            stage.Replay();
        }, "mint");
    }

    static void Light(Image light)
    {
        light.Sprite = Assets.Sprite("art/ui/dot-on");
        light.Owner.PunchScale(0.4f, 0.3f, 3);
    }
}
