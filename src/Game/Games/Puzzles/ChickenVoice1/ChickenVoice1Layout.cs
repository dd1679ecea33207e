namespace Fazzle;

/// <summary>Layout of the chicken's course: a morning in the hills, over a river of jam.</summary>
static class ChickenVoice1Layout
{
    const string Art = "chicken-voice1/";
    const int Sky = -100, FarHills = -90, NearHills = -80, Jam = 20, ChickenOrder = 10;
    const float GroundPixelY = 1270, JamY = -2.16f, Before = 6, Behind = 12;

    public static void Build(SceneObject root, ChickenVoice1Level level)
    {
        var course = root.Place("Course", 252, GroundPixelY);
        var length = level.things.Max(static t => Math.Max(t.x, t.to ?? 0));
        var sky = root.Place("Sky", 540, 960).Drawn(Art + "background", Sky);
        var far = CourseBuilding.Row(root.Part("FarHills"), "hills-far", -Before, LevelBuilding.AtPixel(0, 900).Y, length + Behind, FarHills);
        var near = CourseBuilding.Row(root.Part("NearHills"), "hills-near", -Before, LevelBuilding.AtPixel(0, 1100).Y, length + Behind, NearHills);
        root.Add<ChickenVoice1>(game =>
        {
            game.chick = NewChicken(course, game);
            root.Add<CourseCamera>(c => (c.chicken, c.sky, c.farHills, c.nearHills) = (game.chick.Owner, sky, far, near));
            VoiceScreen.Add(root, game, level);
            VoiceScreen.AddMeter(root, game);
        });
        CourseBuilding.Row(course, "jam", -Before, JamY, length + Behind + Before, Jam);
        CourseBuilding.Hurting(course.At("Jam", length / 2, JamY - 1.2f)).Add<BoxCollider>(b => (b.Size, b.IsTrigger) = (new Vector2(length + Behind + Before, 1), true));
        foreach (var thing in level.things) CourseBuilding.Add(course, thing);
    }

    static Chicken1 NewChicken(SceneObject course, ChickenVoice1 game)
    {
        const float radius = 0.4f, middleOfFeet = 157 / 265f;
        var chicken = course.At("Chicken");
        var figure = chicken.Rigged(Art + "chicken", ChickenOrder, "idle");
        figure.Pivot = new Vector2(middleOfFeet, 0);
        var body = chicken.Add<Body>(b => (b.FreezeRotation, b.GravityScale, b.IsFast) = (true, 3, true));
        chicken.Add<CircleCollider>(c => (c.Radius, c.Offset, c.Friction) = (radius, new Vector2(0, radius), 0));
        return chicken.Add<Chicken1>(c => (c.chickenVoice, c.anim, c.rb) = (game, figure, body));
    }
}
