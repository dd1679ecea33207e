namespace Fishing;

/// <summary>The kinds of items in the sea, and the values that were tuned by playing.</summary>
public static class FishingTable
{
    /// <summary>Speed of the hook's swing, in degrees a second.</summary>
    public const float SwingSpeed = 85;

    /// <summary>Speed of the hook's flight, in units a second.</summary>
    public const float FlightSpeed = 10;

    /// <summary>Reach of the hook, in units.</summary>
    public const float Reach = 5.3f;
    public const float ReelForce = 350;

    /// <summary>Number of fish at which the sea counts as full.</summary>
    public const int MaxFish = 14;

    /// <summary>Seconds between two spawns in an empty sea.</summary>
    public const float EmptyDelay = 0.2f;

    /// <summary>Seconds between two spawns in a nearly full sea.</summary>
    public const float NearlyFullDelay = 2.2f;

    public const int MineCount = 3;

    /// <summary>The kinds of fish, in the order of <see cref="FishRates"/>.</summary>
    public static readonly ItemKind[] FishKinds =
    [
        new("fish-clown", Tags.Fish, 156, 114)
        {
            Juice = "tangerine",
            Mass = 0.6f,
            Points = 10,
            Speed = 0.95f,
            Depth = (-0.5f, -3.2f),
            Schooling = 1,
        },
        new("fish-puffer", Tags.Fish, 172, 166)
        {
            Juice = "lemon",
            Mass = 1.2f,
            Points = 15,
            Speed = 0.45f,
            Rest = 0.8f,
            Depth = (-0.7f, -3.4f),
        },
        new("fish-angel", Tags.Fish, 152, 206)
        {
            Juice = "grape",
            Mass = 1,
            Points = 15,
            Speed = 0.7f,
            Rest = 0.3f,
            Depth = (-0.9f, -3.2f),
            Schooling = 0.8f,
        },
        new("fish-eel", Tags.Fish, 268, 98) { Juice = "leaf", Mass = 1.5f, Points = 25, Speed = 1.1f, Rest = 0.5f, Depth = (-1.6f, -4) },
        new("fish-squid", Tags.Fish, 212, 134)
        {
            Juice = "lemon",
            Mass = 1.5f,
            Points = 25,
            Speed = 0.85f,
            Rest = 1,
            Depth = (-1.1f, -3.8f),
        },
        new("fish-sword", Tags.Fish, 290, 156) { Juice = "pink", Mass = 3, Points = 40, Speed = 1.9f, Rest = 1.2f, Depth = (-0.8f, -2.5f) },
        new("fish-angler", Tags.Fish, 206, 180)
        {
            Juice = "caramel",
            Mass = 4,
            Points = 50,
            Speed = 0.4f,
            Rest = 1.5f,
            Depth = (-2.9f, -4),
        },
        new("fish-shark", Tags.Fish, 292, 194) { Juice = "pink", Mass = 7, Points = 80, Speed = 1.2f, Rest = 0.4f, Depth = (-1.1f, -3) },
        new("fish-whale", Tags.Fish, 408, 238)
        {
            Name = "Whale",
            Juice = "sky",
            Mass = 14,
            Points = 150,
            Speed = 0.3f,
            Rest = 1,
            Depth = (-2.4f, -3.6f),
        },
    ];

    /// <summary>Spawn probability of each kind of fish.</summary>
    public static readonly float[] FishRates = [0.26f, 0.12f, 0.16f, 0.1f, 0.1f, 0.09f, 0.07f, 0.06f, 0.04f];

    public static readonly ItemKind[] TrashKinds =
    [
        new("trash-boot", Tags.Trash, 156, 158) { Juice = "caramel", Mass = 2.5f, Points = -25, Speed = 0.25f },
        new("trash-tin", Tags.Trash, 102, 162) { Juice = "tangerine", Mass = 1, Points = -20, Speed = 0.3f },
        new("trash-bottle", Tags.Trash, 178, 80) { Juice = "leaf", Mass = 1, Points = -25, Speed = 0.35f },
        new("trash-tyre", Tags.Trash, 150, 148) { Juice = "lemon", Mass = 4, Points = -25, Speed = 0.2f },
    ];

    public static readonly ItemKind Gift = new("gift", Tags.Gift, 176, 210) { Mass = 2, Points = 0, Speed = 0.5f };

    /// <summary>The big fish that comes out of the gift.</summary>
    public static readonly ItemKind BigFish = new("special-fish", Tags.Gift, 468, 390) { Juice = "pink", Mass = 1 };

    /// <summary>Possible positions of the mines; each round uses some of them.</summary>
    public static readonly Vector2[] MinePositions =
        [new(-2.1f, -1.9f), new(-1.5f, -3.4f), new(0.2f, -3.8f), new(1.6f, -3.2f), new(2.2f, -1.8f)];
}
