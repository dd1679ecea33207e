using System.Globalization;

namespace Fazzle;

/// <summary>Layout of the workshop wall: outlets above, sleepy lamps below, plugs between them.</summary>
static class WireMatchingLayout
{
    const int Board = -2, Socket = 0, Hood = 2, Cable = 3, Shelf = 4, Lamp = 5, PlugOrder = 4, Spark = 6;
    const float BoardY = 620, LampY = 1600, CableWidth = 34;

    public static void Build(SceneObject root, WireMatchingLevel level)
    {
        root.Background("wire-matching/background");
        root.Place("Shelf", 540, 1470).AddSprite("wire-matching/shelf", Shelf);
        var board = root.Place("Board", 540 - level.slide.X, BoardY);
        board.AddSprite("wire-matching/board", Board).Get<SpriteRenderer>().Size = level.board / LevelBuilding.PixelsPerUnit;
        if (level.slide.X > 0) board.MoveXTo(level.slide.X / LevelBuilding.PixelsPerUnit, level.slide.Y).PingPong();
        root.Add(new WireMatching
        {
            outlets = [.. level.outlets.Select(position => AddOutlet(board, position))],
            plugList = [.. Enumerable.Range(0, level.plugs.Length).Select(i => AddPlug(root, level, i))],
        });
    }

    static Outlet AddOutlet(SceneObject board, Vector2 position)
    {
        var outlet = board.Part("Outlet", position.X, -position.Y).AddSprite("wire-matching/outlet", Socket);
        var hood = outlet.Part("Hood", 0, 65).AddSprite("wire-matching/outlet-front", Hood);
        var spark = outlet.Part("Spark", 60, 90).AddSprite("wire-matching/spark", Spark);
        spark.ActiveSelf = false;
        return outlet.Add(new Outlet { spark = spark, hood = hood });
    }

    static Plug AddPlug(SceneObject root, WireMatchingLevel level, int number)
    {
        var color = (number + 1).ToString(CultureInfo.InvariantCulture);
        var lamp = root.Place("Lamp", LampX(level.lamps[number], level.plugs.Length), LampY)
            .AddSprite($"wire-matching/root-{color}-off", Lamp, 0.92f);
        var head = root.Place("Plug", level.plugs[number]).AddSprite("wire-matching/plug-" + color, PlugOrder);
        var cable = root.Part("Cable").Add(new LineRenderer
        {
            Sprite = Assets.Sprite("art/puzzles/wire-matching/cable-" + color),
            Width = CableWidth / LevelBuilding.PixelsPerUnit,
            SortingOrder = Cable,
        });

        var lampRoot = lamp.Add(new Root
        {
            spriteRenderer = lamp.Get<SpriteRenderer>(),
            sound = $"jumpSoundPerfect{2 * number + 1}",
            onSprite = Assets.Sprite($"art/puzzles/wire-matching/root-{color}-on"),
            offSprite = Assets.Sprite($"art/puzzles/wire-matching/root-{color}-off"),
        });
        return cable.Owner.Add(new Plug
        {
            line = cable,
            movingObject = head,
            sprite = head.Get<SpriteRenderer>(),
            root = lampRoot,
        });
    }

    static float LampX(int position, int count) => 540 + (position - (count + 1) / 2f) * (count > 3 ? 245 : 290);
}
