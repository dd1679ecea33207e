using System.Numerics;

/// <summary>Lemonade runs over two boards into a glass.</summary>
static class DropsScene
{
    static readonly Box glass = new(-1, -4.3f, 2, 3);

    public static void Build()
    {
        Droplets water = null!;
        Showcase.Stage("art/merge/background-kitchen", "Hold to pour lemonade", finger =>
            finger.Held = position =>
            {
                for (var i = 0; i < 2; i++)
                    water.Add(position + new Vector2(Dice.Shared.NextSingle() * 0.3f - 0.15f, i * 0.12f), new Vector2(0, -2));
            });
        water = SceneObject.Build("Water", null, o => o.Add(new Droplets
        {
            Tint = Color.Hex("#FFC93CE6"),
            RimColor = Color.Hex("#FFF3B0"),
            SortingOrder = 1,
        })).Get<Droplets>();
        Board(-1.5f, 1.6f, -20);
        Board(1.5f, 0.2f, 20);
        Wall(glass.X, glass.Center.Y, 0.3f, glass.Height);
        Wall(glass.Right, glass.Center.Y, 0.3f, glass.Height);
        Wall(0, glass.Y, glass.Width + 0.3f, 0.3f);
        UiBuilding.NewCanvas("Count", 1, c => c.Ui("Text", 0, -870, 400, 90).Text("0", 70, Color.White, outline: 9).Add(new Counter
        {
            Water = water,
        }));
    }

    static void Board(float x, float y, float rotation) => Solid(Showcase.Block(x, y, 2.4f, 0.26f, rotation), "#B4764A");

    static void Wall(float x, float y, float width, float height) => Solid(Showcase.Block(x, y, width, height), "#FFFFFFB0");

    static void Solid(SceneObject block, string color)
    {
        var half = block.Get<BoxCollider>().Size / 2;
        block.Add(new ShapeRenderer
        {
            Corners = [-half, new(half.X, -half.Y), half, new(-half.X, half.Y)],
            Tint = Color.Hex(color),
            SortingOrder = 2,
        });
    }

    sealed class Counter : Component
    {
        public required Droplets Water { get; set; }

        protected override void OnFrame() => Get<Label>().Text = Water.CountIn(glass).ToString();
    }
}
