namespace Fazzle;

/// <summary>Layout of the meadow with a gap in the road and a tall block in it.</summary>
static class SliceWayLayout
{
    const int Post = -1, Road = 0, Block = 1, Mark = 2, Flag = 3, Car = 4;
    const float RoadWidth = 432, BlockX = 540, BlockY = 1290, Bottom = 1960;

    public static void Build(SceneObject root, SliceWayLevel level)
    {
        root.Background("slice-way/background");
        AddRoad(root, 150, level.road);
        AddRoad(root, 930, level.road);
        root.Place("Post", BlockX, 1830).AddSprite("slice-way/post", Post);
        var container = root.Part("Blocks");
        container.Place("Block", BlockX, BlockY).AddSprite("slice-way/block-" + level.block, Block)
            .Add(new Sliceable { CutColor = Palette.Cream });
        root.Place("Mark", BlockX, level.road).AddSprite("slice-way/mark", Mark);
        root.Place("Flag", 850, level.road - 124).AddSprite("slice-way/flag", Flag, 0.9f);

        var carY = level.road - 99;
        var winPoint = root.Place("Height", BlockX, level.road);
        var car = root.Place("Car", 130, carY);
        root.Add(new SliceWay
        {
            gameObjectSprite = container,
            winPoint = winPoint,
            car = car,
            animation = car.AddFigure("slice-way/car", Car, "Idle", 0.82f),
            winCarPoint = root.Place("Goal", 760, carY),
            loseCarPoint = root.Place("Edge", 222, carY),
            knife = level.knife.Build(root, "slice-way"),
        });
    }

    static void AddRoad(SceneObject root, float x, float height)
    {
        const float aboveRoad = 10;
        var top = height - aboveRoad;
        var road = root.Place("Road", x, (top + Bottom) / 2).AddSprite("slice-way/road", Road);
        road.Get<SpriteRenderer>().Size = new Vector2(RoadWidth, Bottom - top) / LevelBuilding.PixelsPerUnit;
    }
}
