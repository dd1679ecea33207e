using Games;

namespace Fazzle;

/// <summary>Layout of the chicken's course through the hills, above a river of jam.</summary>
static class ChickenVoice1Layout
{
    const string Art = "chicken-voice1/";
    const int Sky = -100, FarHills = -90, NearHills = -80, Jam = 20, ChickenOrder = 10;
    const float GroundPixelY = 1270, JamY = -2.16f, StartMargin = 6, EndMargin = 12;

    public static void Build(SceneObject root, ChickenVoice1Level level)
    {
        var course = root.Place("Course", 252, GroundPixelY);
        var length = level.items.Max(static t => Math.Max(t.x, t.to ?? 0));
        var sky = root.Place("Sky", 540, 960).AddSprite(Art + "background", Sky);
        var far = CourseBuilding.AddRow(root.Part("FarHills"), "hills-far", -StartMargin, LevelBuilding.AtPixel(0, 900).Y,
            length + EndMargin, FarHills);
        var near = CourseBuilding.AddRow(root.Part("NearHills"), "hills-near", -StartMargin, LevelBuilding.AtPixel(0, 1100).Y,
            length + EndMargin, NearHills);

        var chicken = AddChicken(course);
        var game = root.Add(new ChickenVoice1
        {
            quietest = level.quietest,
            loudest = level.loudest,
            chick = chicken,
            tapTut = VoiceLayout.AddTapHint(root, level),
        });
        root.Add(new CourseCamera { chicken = chicken.Owner, sky = sky, farHills = far, nearHills = near });
        VoiceLayout.AddDialogs(root, game);
        VoiceLayout.AddMeter(root, game);

        CourseBuilding.AddRow(course, "jam", -StartMargin, JamY, length + EndMargin + StartMargin, Jam);
        CourseBuilding.MarkDeadly(course.At("Jam", length / 2, JamY - 1.2f))
            .Add(new BoxCollider { Size = new Vector2(length + EndMargin + StartMargin, 1), IsTrigger = true });
        foreach (var item in level.items) CourseBuilding.Add(course, item);
    }

    static Chicken1 AddChicken(SceneObject course)
    {
        const float radius = 0.4f, feetCenterX = 157 / 265f;
        var chicken = course.At("Chicken");
        var figure = chicken.AddFigure(Art + "chicken", ChickenOrder, "idle");
        figure.Pivot = new Vector2(feetCenterX, 0);
        var body = chicken.Add(new Body { FreezeRotation = true, GravityScale = 3, IsFast = true });
        chicken.Add(new CircleCollider { Radius = radius, Offset = new Vector2(0, radius), Friction = 0 });
        return chicken.Add(new Chicken1 { anim = figure, rb = body });
    }
}
