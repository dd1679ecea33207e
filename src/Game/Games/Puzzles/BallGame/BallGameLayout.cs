namespace Fazzle;

/// <summary>Layout of the peg board: pipes above, ramps and pegs, a crate over spikes, and a button for each kind of ball.</summary>
static class BallGameLayout
{
    const int Pipe = 4, Solid = 1, CrateBack = 0, Ball = 2, CrateFront = 3, Spikes = -1, Button = 5, Stock = 6;
    const float Radius = 52, SpikesY = 1545, CrateY = 1490;

    public static void Build(SceneObject root, BallGameLevel level)
    {
        root.Background("ball-game/background");
        foreach (var ramp in level.ramps) AddRamp(root, ramp);
        for (var i = 0; i < level.pegs.Length; i++) AddPeg(root, level.pegs[i], (float)i / level.pegs.Length);

        var leftmost = LevelBuilding.AtPixel(level.crate - level.slide, CrateY);
        var rightmost = LevelBuilding.AtPixel(level.crate + level.slide, CrateY);
        var crate = AddCrate(root, leftmost);
        if (level.slide > 0) crate.SwingTo(rightmost, level.speed);
        AddEdge(root, -90);
        AddEdge(root, 1170);

        root.Add(new BallGame
        {
            ballScale = 0.85f,
            crate = crate,
            crateRange = new Vector2(leftmost.X, rightmost.X),
            container = root.Part("Balls"),
            spikes = AddSpikes(root),
            balls = [.. level.pipes.Select((pipe, i) => AddPipe(root, pipe, ButtonX(i, level.pipes.Length)))],
        });
    }

    /// <summary>Returns where a button is in the centred row of buttons.</summary>
    static float ButtonX(int index, int count) => 540 + (index - (count - 1) / 2f) * 310;

    static Ball AddPipe(SceneObject root, BallGameLevel.Pipe pipe, float buttonX)
    {
        var pipeObject = root.Place("Pipe", pipe.position).AddSprite("ball-game/pipe", Pipe);
        pipeObject.AddAimingDots(new Vector2(0, -90), new Vector2(0, -370), Spikes);
        var button = root.Place(pipe.ball, buttonX, 1745).AddSprite("ball-game/button-" + pipe.ball, Button);
        button.Add(new BoxCollider { Size = new Vector2(280, 290) / LevelBuilding.PixelsPerUnit, IsTrigger = true });
        return new Ball
        {
            name = pipe.ball,
            count = pipe.count,
            text = button.Part("Stock", 0, -92).AddText(50, Stock),
            pipe = pipeObject,
            spawnPosition = root.Place("Mouth", pipe.position.X, pipe.position.Y + 40),
            prefab = parent => SceneObject.Build("Ball", parent, ball =>
            {
                ball.AddSprite("ball-game/ball-" + pipe.ball, Ball);
                ball.Add<Body>();
                ball.Add(new CircleCollider { Radius = Radius / LevelBuilding.PixelsPerUnit, Bounce = 0.12f });
            }),
        };
    }

    static void AddPeg(SceneObject root, Vector2 position, float note)
    {
        var peg = root.Place("Peg", position).AddSprite("ball-game/peg", Solid);
        peg.Add(new CircleCollider { Radius = 40 / LevelBuilding.PixelsPerUnit, Bounce = 0.3f });
        peg.Add(new Peg { note = note });
    }

    static void AddRamp(SceneObject root, BallGameLevel.Ramp ramp)
    {
        const float height = 70, thickness = 50;
        var plank = root.Place("Ramp", ramp.position).AddSprite("ball-game/ramp", Solid);
        plank.LocalRotation = ramp.turn;
        plank.Get<SpriteRenderer>().Size = new Vector2(ramp.length, height) / LevelBuilding.PixelsPerUnit;
        plank.Add(new BoxCollider { Size = new Vector2(ramp.length - 10, thickness) / LevelBuilding.PixelsPerUnit });
    }

    static SceneObject AddCrate(SceneObject root, Vector2 position)
    {
        var crate = new SceneObject("Crate", root) { Position = position };
        crate.Part("Back", 0, 50).AddSprite("ball-game/crate-back", CrateBack);
        crate.Part("Front").AddSprite("ball-game/crate-front", CrateFront);
        crate.Add(new Body { Kind = BodyKind.Kinematic });
        AddWall(crate, 0, -62, 430, 46);
        AddWall(crate, -202, 0, 30, 170);
        AddWall(crate, 202, 0, 30, 170);
        return crate;
    }

    static void AddEdge(SceneObject root, float x) =>
        root.Place("Edge", x, 960).Add(new BoxCollider { Size = new Vector2(200, 3000) / LevelBuilding.PixelsPerUnit });

    static void AddWall(SceneObject crate, float x, float y, float width, float height) =>
        crate.Part("Wall", x, y).Add(new BoxCollider { Size = new Vector2(width, height) / LevelBuilding.PixelsPerUnit });

    /// <summary>Adds the spikes. Their trigger is wider than the screen, so that no ball can get past it.</summary>
    static CheckLose AddSpikes(SceneObject root)
    {
        for (var x = 0; x < 3; x++) root.Place("Spikes", 180 + 360 * x, SpikesY).AddSprite("ball-game/lose-zone", Spikes);
        var zone = root.Place("SpikeZone", 540, SpikesY + 130);
        zone.Add(new BoxCollider { Size = new Vector2(40, 1.4f), IsTrigger = true });
        return zone.Add<CheckLose>();
    }
}
