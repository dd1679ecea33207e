using System.Numerics;

/// <summary>The measured scenes; each returns its visible objects from bottom to top.</summary>
static class Cases
{
    public static readonly Dictionary<string, Func<List<SceneItem>>> All = new()
    {
        ["300 rotating sprites"] = Sprites,
        ["100 elements, 20 texts"] = Screen,
        ["80 stacked circles"] = Circles,
    };

    static List<SceneItem> Sprites()
    {
        var random = new Random(1);
        string[] paths =
        [
            "art/jump/gift-rocket", "art/jump/gift-shield", "art/jump/gift-skin",
            "art/jump/booster-rocket", "art/jump/booster-shield",
        ];
        var items = new List<SceneItem> { Background("art/jump/background-kitchen") };
        for (var i = 0; i < 300; i++)
        {
            var item = new SceneObject("sprite")
            {
                Position = new Vector2(random.NextSingle() * 5.4f - 2.7f, random.NextSingle() * 9.6f - 4.8f),
                LocalScale = new Vector2(0.45f),
            };
            items.Add(InWorld(item, paths[i % paths.Length]));
            item.Add<Rotator>();
        }
        return items;
    }

    static List<SceneItem> Screen()
    {
        var items = new List<SceneItem> { Background("art/hero/splash-scene") };
        string[] paths = ["art/ui/round-sky", "art/ui/icon-star", "art/ui/icon-gift", "art/ui/button-close", "art/ui/icon-heart"];
        UiBuilding.NewCanvas("screen", 1, canvas =>
        {
            for (var i = 0; i < 100; i++)
            {
                var sprite = Assets.Sprite(paths[i % paths.Length]);
                var item = canvas.Ui("element", i % 10 * 104 - 468, i / 10 * 180 - 810, sprite.Size.X, sprite.Size.Y).Picture(sprite.Path);
                items.Add(new SceneItem(item, sprite.Source, IsUi: true));
            }
            for (var i = 0; i < 20; i++)
            {
                var text = $"Text number {i}";
                var item = canvas.Ui("text", i % 2 * 500 - 250, i / 2 * 180 - 740, 480, 80).Text(text, 44, Color.White, outline: 3);
                var drawing = TextBlock.Of(text, item.Get<Label>().Style).ArtworkIn(Color.White);
                items.Add(new SceneItem(item, drawing, IsUi: true));
            }
        });
        return items;
    }

    static List<SceneItem> Circles()
    {
        var items = new List<SceneItem> { Background("art/jump/background-moon") };
        Wall(0, -4.7f, 8, 0.4f);
        Wall(-2.9f, 0, 0.4f, 12);
        Wall(2.9f, 0, 0.4f, 12);
        for (var i = 0; i < 80; i++)
        {
            var item = new SceneObject("circle") { Position = new Vector2(i % 8 * 0.6f - 2.1f + i / 8 % 2 * 0.1f, i / 8 * 0.7f - 4) };
            item.Add<Body>();
            item.Add(new CircleCollider { Radius = 0.3f });
            items.Add(InWorld(item, "art/jump/gift-shield"));
        }
        return items;
    }

    static void Wall(float x, float y, float width, float height) =>
        new SceneObject("wall") { Position = new Vector2(x, y) }.Add(new BoxCollider { Size = new Vector2(width, height) });

    static SceneItem Background(string path)
    {
        var canvas = UiBuilding.NewCanvas("background", -1, c => c.UiFill("picture").Picture(path));
        return new SceneItem(canvas.Children[0], Assets.Sprite(path).Source, IsUi: true);
    }

    static SceneItem InWorld(SceneObject item, string path)
    {
        var sprite = Assets.Sprite(path);
        item.Add(new SpriteRenderer { Sprite = sprite });
        return new SceneItem(item, sprite.Source, IsUi: false);
    }

    sealed class Rotator : Component
    {
        protected override void OnFrame() => Owner.LocalRotation += 90 * Time.Delta;
    }
}
