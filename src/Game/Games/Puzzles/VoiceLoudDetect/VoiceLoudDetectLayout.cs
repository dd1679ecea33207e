namespace Fazzle;

/// <summary>Layout of the concert hall, seen at an angle, so that the doors recede to the upper right.</summary>
static class VoiceLoudDetectLayout
{
    const string Art = "voice-loud-detect/";
    const int Road = -50, Shadow = -40, Scale = 500, BallOrder = 400, OrdersPerDoor = 10, HintOrder = 10;
    const float BallX = 215, ShadowY = 1750, HelpY = 1810, BallOffsetY = 66, SignY = 499, FirstHoleOffsetY = 1185;

    /// <summary>Steps before the first door reaches the ball, which give the player time to look.</summary>
    const float LeadIn = 1.5f;

    static readonly Vector2 doorSpace = new(1.5f, 0.75f);
    static readonly string[] doors = ["door-1-do", "door-2-re", "door-3-mi", "door-4-fa", "door-5-so", "door-6-la", "door-7-si"];

    public static void Build(SceneObject root, VoiceLoudDetectLevel level)
    {
        root.Background(Art + "background");
        var road = root.Place("Road", 492, 1410);
        var keys = road.Part("Keys").AddSprite(Art + "road", Road);
        root.Place("Shadow", BallX, ShadowY).AddSprite(Art + "shadow", Shadow);
        var doorsRoot = root.Place("DoorsAnchor", BallX, SignY).Part("Doors");
        var ground = root.Place("Ground", BallX, ShadowY - BallOffsetY);
        var ball = ground.Part("Ball");
        var scale = root.Place("Scale", 74, 800).AddSprite(Art + "scale", Scale);
        var marker = scale.Part("MarkerBase", 102, -412).Part("Marker").AddSprite(Art + "marker", Scale + 1);

        var face = ball.AddFigure(Art + "ball", BallOrder, "Idle");
        var notes = AddNotes(ball);
        var allDoors = Enumerable.Range(0, level.doors).Select(i => NewDoor(doorsRoot, ball, i, level)).ToList();
        var (help, hand) = AddHelp(root);

        var game = root.Add(new VoiceLoudDetect
        {
            quietest = level.quietest,
            loudest = level.loudest,
            road = keys,
            doorsRoot = doorsRoot,
            doorsMove = -doorSpace,
            ball = ball,
            face = face,
            notes = notes,
            loudPara = marker,
            allDoors = allDoors,
            help = help,
            hint = hand,
            tapTut = VoiceLayout.AddTapHint(root, level),
        });
        VoiceLayout.AddDialogs(root, game);
    }

    /// <summary>Adds the layer whose hand shows how many presses a door needs; the game shows and hides it.</summary>
    static (SceneObject Layer, TutControl Hand) AddHelp(SceneObject root)
    {
        var (layer, hand) = HintLayout.AddHand(root, new Vector2(BallX, ShadowY - BallOffsetY), HintOrder, isOff: true);
        hand.staysVisible = true;
        layer.Ui("Words", 190, 960 - HelpY, 680, 100).TextByKey("voice_hold", 60, Color.White, outline: 9);
        layer.ActiveSelf = false;
        return (layer, hand);
    }

    static Door NewDoor(SceneObject doorsRoot, SceneObject ball, int index, VoiceLoudDetectLevel level)
    {
        var position = level.firstStart + index;
        var order = (level.doors - index) * OrdersPerDoor;
        var owner = doorsRoot.Part("Door");
        owner.LocalPosition = doorSpace * (index + LeadIn);
        var door = owner.Part("Board", 20, -561).AddSprite(Art + doors[position - 1], order);
        var hole = owner.Part("Hole", 0, 144 * position - FirstHoleOffsetY).AddSprite(Art + "hole", order + 1);
        var view = AddHoleView(hole, ball, order + 2);
        hole.Part("Rim").AddSprite(Art + "hole-rim", order + 3);
        var text = owner.Part("Note").AddText(64, order + 4, Door.NameOf(position));
        return owner.Add(new Door
        {
            door = door.Get<SpriteRenderer>(),
            hole = hole.Get<SpriteRenderer>(),
            text = text,
            view = view,
            position = position,
            order = order,
        });
    }

    /// <summary>Adds a copy of the ball that is visible only inside the hole.</summary>
    static SceneObject AddHoleView(SceneObject hole, SceneObject ball, int order)
    {
        const float width = 153, height = 186;
        var view = hole.Part("View");
        view.MakeRect().Size = new Vector2(width / LevelBuilding.PixelsPerUnit);
        view.LocalScale = new Vector2(1, height / width);
        view.Add(new Mask { Circle = true });
        var copy = view.Part("Ball");
        copy.AddFigure(Art + "ball", order, "Happy");
        copy.Add(new PositionFollower { other = ball });
        view.ActiveSelf = false;
        return view;
    }

    static Particles AddNotes(SceneObject ball) => ball.Part("Notes", 40, 60).Add(new Particles
    {
        Sprites = [Assets.Sprite($"art/puzzles/{Art}note-1"), Assets.Sprite($"art/puzzles/{Art}note-2")],
        Burst = 1,
        Duration = 0,
        Life = (0.7f, 0.9f),
        StartSpeed = (1, 1.4f),
        StartSize = (0.35f, 0.5f),
        Spread = 60,
        Spin = (-40, 40),
        StayBehind = true,
        SortingOrder = Scale,
    });
}
