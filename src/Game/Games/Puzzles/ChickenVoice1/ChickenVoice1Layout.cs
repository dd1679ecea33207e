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
        var length = level.items.Max(static item => Math.Max(item.x, item.to ?? 0));
        var sky = root.Place("Sky", 540, 960).AddSprite(Art + "background", Sky);
        var far = AddHills(root, "FarHills", "hills-far", 900, length, FarHills);
        var near = AddHills(root, "NearHills", "hills-near", 1100, length, NearHills);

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

        var jamWidth = length + EndMargin + StartMargin;
        CourseBuilding.AddRow(course, "jam", -StartMargin, JamY, jamWidth, Jam);
        CourseBuilding.MarkDeadly(course.At("Jam", length / 2, JamY - 1.2f))
            .Add(new BoxCollider { Size = new Vector2(jamWidth, 1), IsTrigger = true });
        foreach (var item in level.items) CourseBuilding.Add(course, item);
    }

    static SceneObject AddHills(SceneObject root, string name, string sprite, float pixelY, float length, int order)
    {
        var top = LevelBuilding.AtPixel(0, pixelY).Y;
        return CourseBuilding.AddRow(root.Part(name), sprite, -StartMargin, top, length + EndMargin, order);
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
