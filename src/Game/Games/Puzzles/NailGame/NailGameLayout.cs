namespace Fazzle;

/// <summary>Layout of the workshop: a block, a nail that sinks into it, and the hammer beside them.</summary>
static class NailGameLayout
{
    const string Art = "nail-game/";
    const int Back = -5, Nail = 0, Front = 5, Mark = 6, Sparks = 9, Hammer = 10;
    const float NailX = 540, StartY = 1260, FlushY = 1400, HalfNail = 260, HoleY = 1235;

    public static void Build(SceneObject root, NailGameLevel level)
    {
        root.Background(Art + "background");
        root.Place("Wood", NailX, 1450).Drawn(Art + "wood-back", Back);
        root.Place("WoodFront", NailX, 1450).Drawn(Art + "wood-front", Front);
        root.Place("Mark", NailX, 1184).Drawn(Art + "mark", Mark);
        root.Add<NailGame>(game =>
        {
            (game.depth, game.rise, game.isShy, game.key) = (level.depth, level.rise, level.isShy, root.Name);
            game.nail = root.Place("Nail", NailX, StartY);
            game.winPos = root.Place("WinPos", NailX, FlushY);
            var foot = game.nail.Part("Foot");
            var picture = foot.Part("Picture").Drawn(Art + "nail", Nail);
            game.sway = foot.Add<SwayingNail>(s =>
            {
                (s.degrees, s.seconds, s.unrest, s.lingers) = (level.degrees, level.seconds, level.unrest, !level.isShy);
                (s.nail, s.picture, s.hole) = (game.nail, picture, LevelBuilding.AtPixel(NailX, HoleY));
            });
            game.impact = game.nail.Part("Impact", 0, HalfNail).Drawn(Art + "impact", Sparks);
            game.impact.ActiveSelf = false;
            // The pivot is in the paw, so that the head meets the nail's head at 0 degrees.
            game.hammer = game.nail.Part("Hammer", 404, 414 - 33);
            game.hammer.LocalRotation = -33;
            game.hammer.Part("Picture", 313 - 512, 168 - 170).Drawn(Art + "hammer", Hammer);
        });
    }
}
