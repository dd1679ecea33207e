namespace Engine;

/// <summary>
/// Root of a UI: 1080 × 1920 reference pixels with the centre at (0, 0). The window always shows this shape and fills
/// the rest with bars, so a layout looks the same at every window size. All canvases share one space.
/// Those of a higher order are on top; those below 0 are behind the world.
/// </summary>
public sealed class Canvas : Component
{
    public static readonly Vector2 Size = new(1080, 1920);

    static readonly List<Canvas> live = [];
    static bool isSorted = true;

    int order;

    static Canvas() => Statics.OnReset(live.Clear);

    /// <summary>The live canvases from bottom to top; of two with the same order, the one opened later is on top.</summary>
    public static IReadOnlyList<Canvas> InOrder
    {
        get
        {
            if (!isSorted) Sort();
            return live;
        }
    }

    public int Order
    {
        get => order;
        set
        {
            if (order == value) return;
            order = value;
            isSorted = false;
        }
    }

    /// <summary>
    /// Whether it also covers the space around the screen, so that it stays in place when space for a banner is added or removed.
    /// </summary>
    public bool FillsWindow { get; set; }

    /// <summary>Whether pointers can hit anything on it.</summary>
    public bool TakesPointers { get; set; } = true;

    public static Vector2 ToScreen(Vector2 position) => (position + Size / 2) * (Screen.Height / Size.Y);

    public static Vector2 FromScreen(Vector2 screen) => screen * (Size.Y / Screen.Height) - Size / 2;

    protected override void OnCreate()
    {
        var rect = Owner.MakeRect();
        var center = new Vector2(0.5f);
        rect.Pivot = center;
        rect.AnchorMax = center;
        rect.AnchorMin = center;
        rect.SizeDelta = Size;
        rect.AnchoredPosition = Vector2.Zero;
    }

    protected override void OnEnable()
    {
        live.Add(this);
        isSorted = false;
    }

    protected override void OnDisable() => live.Remove(this);

    // A stable sort, which List.Sort isn't.
    static void Sort()
    {
        isSorted = true;
        for (var i = 1; i < live.Count; i++)
        {
            var canvas = live[i];
            var index = i;
            for (; index > 0 && live[index - 1].order > canvas.order; index--) live[index] = live[index - 1];
            live[index] = canvas;
        }
    }
}
