namespace Fazzle;

/// <summary>Layout of the barn's stage with the cow and the bar that shows her strength.</summary>
static class CowLiftingLayout
{
    const string Art = "cow-lifting/";
    const int Stage = -5, Cow = 0, Frame = 5, Bar = 6, Star = 7;
    const float CowX = 446, CowFootY = 1542, BarX = 985, BarFootY = 1440, InitialStrength = 18;

    public static void Build(SceneObject root, CowLiftingLevel level)
    {
        root.Background(Art + "background");
        root.Place("Stage", CowX, 1590).AddSprite(Art + "stage", Stage);
        root.Place("Frame", BarX, 960).AddSprite(Art + "force-bar-frame", Frame);
        root.Place("Star", BarX, 440).AddSprite(Art + "force-bar-top", Star);

        var cow = root.Place("Cow", CowX, CowFootY).AddFigure(Art + "cow", Cow);
        // The root of the cow's rig, 14 pixels above the bottom of a picture 960 pixels high.
        cow.Pivot = new Vector2(0.5f, 14 / 960f);
        cow.Skin = level.load;
        var bar = root.Place("BarFoot", BarX, BarFootY).Part("Bar").AddSprite(Art + "force-bar", Bar);
        root.Add(new CowLifting
        {
            score = InitialStrength,
            scoreIncrementRate = level.gain,
            // The game counts the loss in sixtieths of a second.
            scoreDecrementRate = level.drain / 60,
            cow = cow,
            forceBar = bar.Get<SpriteRenderer>(),
        });
    }
}
