using System.Globalization;

namespace Fazzle;

/// <summary>Layout of the garden with the cable car and three hungry animals.</summary>
static class MatchingThreeLayout
{
    const int Cable = -2, Cushion = 0, Animal = 1, Carrier = 3, Fruit = 2, Wish = -1;
    const float HookGap = 170, Overrun = 130, LawnY = 1675;

    static readonly string[] fruitSprites = ["fruit-1-banana", "fruit-2-apple", "fruit-3-carrot"];
    static readonly string[] animalFigures = ["animal-1-monkey", "animal-2-piglet", "animal-3-rabbit"];

    /// <summary>Y of each animal's centre in pixels; the rabbit's ears make it taller.</summary>
    static readonly float[] animalY = [1480, 1480, 1440];

    public static void Build(SceneObject root, MatchingThreeLevel level)
    {
        root.Background("matching-three/background");
        root.Place("Cable", 540, level.cable).AddSprite("matching-three/cable", Cable);
        var y = level.cable + 78;

        // X of the carrier at which each fruit hangs above its animal.
        var dropPositions = level.fruits
            .Select((fruit, hook) => level.positions[Array.IndexOf(level.animals, fruit)] - (hook - 1) * HookGap)
            .ToArray();
        var start = root.Place("Start", dropPositions.Min() - Overrun, y);
        var end = root.Place("End", dropPositions.Max() + Overrun, y);
        var carrier = AddCarrier(root, y, level.fruits);
        var animals = new RigRenderer[level.animals.Length];
        for (var i = 0; i < animals.Length; i++)
        {
            var number = level.animals[i];
            animals[number - 1] = AddAnimal(root, number, level.positions[i]);
        }

        root.Add(new MatchingThree
        {
            startPoint = start,
            endPoint = end,
            speed = level.speed,
            movingObject = carrier,
            animals = animals,
            animalSound = ["Monkey", "Piglet", "Rabbit"],
            checks = [.. animals.Select(static animal => animal.Get<FruitCheck>()), AddLawn(root)],
        });
    }

    static SceneObject AddCarrier(SceneObject root, float y, int[] fruitNumbers)
    {
        var carrier = root.Place("Carrier", 540, y).AddSprite("matching-three/carrier", Carrier);
        for (var hook = 0; hook < fruitNumbers.Length; hook++) AddFruit(carrier, fruitNumbers[hook], hook);
        return carrier;
    }

    static void AddFruit(SceneObject carrier, int number, int hook)
    {
        var fruit = carrier.Part(number.ToString(CultureInfo.InvariantCulture), (hook - 1) * HookGap, -132)
            .AddSprite("matching-three/" + fruitSprites[number - 1], Fruit);
        fruit.Add(new Body { Kind = BodyKind.Kinematic });
        fruit.Add(new CircleCollider { Radius = 0.15f, IsOn = false });
    }

    static RigRenderer AddAnimal(SceneObject root, int number, float x)
    {
        root.Place("Cushion", x, 1640).AddSprite("matching-three/cushion", Cushion);
        var animal = root.Place("Animal", x, animalY[number - 1]);
        animal.Add(new BoxCollider { Size = new Vector2(1.2f, 0.8f), Offset = new Vector2(0, 0.2f), IsTrigger = true });
        animal.Add(new FruitCheck { id = number, wish = AddWish(animal, number, x) });
        return animal.AddFigure("matching-three/" + animalFigures[number - 1], Animal, "idle");
    }

    /// <summary>Adds a thought bubble with the animal's fruit, kept inside the screen.</summary>
    static SceneObject AddWish(SceneObject animal, int number, float x)
    {
        const float right = 128, up = 230, rightmost = 978;
        var wish = animal.Part("Wish", MathF.Min(right, rightmost - x), up).AddSprite("matching-three/wish", Wish);
        wish.Part("Fruit", 2, 20).AddSprite("matching-three/" + fruitSprites[number - 1], Wish, 0.62f);
        wish.ActiveSelf = false;
        wish.Add<PopIn>();
        return wish;
    }

    /// <summary>Adds the grass; a fruit that falls on it is lost.</summary>
    static FruitCheck AddLawn(SceneObject root)
    {
        var lawn = root.Place("Lawn", 540, LawnY + 100);
        lawn.Add(new BoxCollider { Size = new Vector2(30, 1), IsTrigger = true });
        return lawn.Add<FruitCheck>();
    }
}
