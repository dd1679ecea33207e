namespace Foundation;

/// <summary>UI elements shared by the screens of the hub and of the games.</summary>
public static class ScreenPieces
{
    /// <summary>A border for <see cref="TapArea"/>s that also receive taps in the bars beside the game view.</summary>
    public static readonly Border FullWindow = Border.All(-4000);

    /// <summary>Sprites of the confetti pieces.</summary>
    public static Sprite[] ConfettiBits => [.. Enumerable.Range(1, 6).Select(static i => Assets.Sprite($"art/ui/fx-confetti-{i}"))];

    /// <summary>Adds a separate canvas as a child of a game's root; canvases with a higher order are on top.</summary>
    public static SceneObject Layer(this SceneObject parent, string name, int order)
    {
        var layer = new SceneObject(name, parent);
        layer.Add(new Canvas { Order = order });
        return layer;
    }

    /// <summary>Adds an invisible area that receives the taps on its parent, optionally except for a border.</summary>
    public static SceneObject TapArea(this SceneObject parent, string name, Border border = default) =>
        parent.UiFill(name, border).With(a => a.Add(new Image { Tint = Color.Clear }));

    /// <summary>Makes an object a button with a click sound. Its action can be set later.</summary>
    public static SceneObject Tappable(this SceneObject o, Action? tapped = null)
    {
        o.OnTap(tapped).Add<ButtonMusic>();
        return o;
    }

    /// <summary>Returns a window's close button after adding a click sound; call this only once.</summary>
    public static Button CloseButton(this SceneObject window) => window.Get("Close").Tappable().Get<Button>();

    /// <summary>Adds a coloured button with a text and an optional icon before it. Its action is set later.</summary>
    public static SceneObject TextButton(this SceneObject parent, string name, float x, float y, float width, float height, string color,
        string textKey, string? icon = null, Vector2? anchor = null)
    {
        const float edge = 32, gap = 12;
        var button = parent.Ui(name, x, y, width, height, anchor: anchor).Picture("art/ui/button-" + color).OnTap(null);
        var iconSpace = 0f;
        if (icon != null)
        {
            var size = height * 0.52f;
            iconSpace = size + gap;
            var sign = button.Ui("Sign", edge + size / 2, 5, size, size, anchor: new Vector2(0, 0.5f)).Picture("art/ui/" + icon);
            sign.Get<Image>().KeepProportions = true;
        }
        button.UiFill("Text", new Border(edge + iconSpace, 18, edge, 10)).TextByKey(textKey, height * 0.38f, Color.White, outline: 8);
        return button;
    }

    /// <summary>Adds a button with a house icon, for returning to the hub. Its action is set later.</summary>
    public static SceneObject HomeButton(this SceneObject window, float x, float y, float height = 150, string name = "Home") =>
        window.Ui(name, x, y, 200, height).Picture("art/ui/button-sky").Icon("art/ui/icon-home", 84, 0, 5).OnTap(null);

    /// <summary>Adds slowly rotating light rays; in a window, they are behind the title.</summary>
    public static SceneObject Rays(this SceneObject parent, float x, float y, float size)
    {
        var rays = parent.Ui("Rays", x, y, size, size);
        if (parent.Find("Ribbon") is { } title) rays.SiblingIndex = title.SiblingIndex;
        rays.UiFill("Light").Picture("art/ui/fx-rays").Spin(-24).Unscaled();
        return rays;
    }

    /// <summary>Adds confetti that rains from above the screen each time it is played.</summary>
    public static Particles Confetti(this SceneObject screen) => screen.Ui("Confetti", 0, 1060).Add(new Particles
    {
        Sprites = ConfettiBits,
        Burst = 70,
        Duration = 0,
        Life = (1.4f, 2.4f),
        StartSpeed = (200, 900),
        Direction = 270,
        Spread = 60,
        StartSize = (24, 48),
        Spin = (-300, 300),
        Gravity = new Vector2(0, -700),
        Drag = 1.2f,
        Area = new Vector2(1000, 160),
    });

    /// <summary>Adds confetti from above and from both lower corners, for special occasions.</summary>
    public static Particles[] ConfettiWithCannons(this SceneObject screen) => [screen.Confetti(), Cannon(screen, -1), Cannon(screen, 1)];

    /// <summary>Adds a burst of confetti from a lower corner; -1 is the left one.</summary>
    static Particles Cannon(SceneObject screen, int side) => screen.Ui("Cannon", 560 * side, -760).Add(new Particles
    {
        Sprites = [.. ConfettiBits, Assets.Sprite("art/ui/icon-star")],
        Burst = 36,
        Duration = 0,
        Life = (1.2f, 2.2f),
        StartSpeed = (1500, 4200),
        Direction = 90 + 22 * side,
        Spread = 34,
        StartSize = (34, 70),
        Spin = (-420, 420),
        Gravity = new Vector2(0, -1500),
        Drag = 2.4f,
        SizeOverLife = new Curve((0, 0.4f), (0.08f, 1), (0.8f, 1), (1, 0)),
    });

    /// <summary>Adds a hidden badge for something new or pending; it hops while it is visible.</summary>
    public static SceneObject Notice(this SceneObject button, float x, float y, float size = 64)
    {
        var notice = button.Ui("Notice", x, y, size, size).Picture("art/ui/badge-notice");
        notice.ActiveSelf = false;
        notice.Add<NoticeBadge>();
        return notice;
    }

    /// <summary>Rejects a tap with a click sound and a shake.</summary>
    public static void Refuse(this SceneObject tapped)
    {
        SoundManager.Instance.PlaySFX("Click");
        tapped.ShakeHead();
    }

    /// <summary>Rejects a tap with a shake only, for buttons that already have a click sound.</summary>
    public static void ShakeHead(this SceneObject tapped)
    {
        if (!Tweens.IsRunning(tapped)) tapped.Shake(0.35f, 12, 6, 0).Unscaled();
    }
}
