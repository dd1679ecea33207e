namespace Simulator;

/// <summary>
/// An ad beside the game: a strip, for which the game view makes room; a rectangle over the game; or a large card, which
/// collapses into a strip or closes. The card also reserves the strip's room, so that nothing moves when one replaces the other.
/// </summary>
public sealed class SideAd : Component
{
    const int Order = 10_000;

    /// <summary>The height leaves the hub's Play button uncovered.</summary>
    static readonly Vector2 large = new(1080, 390);

    static readonly Vector2 strip = new(1080, Simulation.BannerHeight), rectangle = new(660, 550);

    public required AdKind Kind;
    public required AdPosition Position;

    /// <summary>The game that the ad promotes; null in a placeholder.</summary>
    public InventedGame? Game;
    public Action? Clicked, Closed;

    /// <summary>Called with true when the player expands the ad, and with false when they collapse it.</summary>
    public Action<bool>? Toggled;

    bool isStrip, reservesRoom;
    bool isExpanded = true;

    public bool IsPlaceholder => Game == null;

    /// <summary>The anchor's height, from 0 at the bottom of the screen to 1 at the top.</summary>
    float Edge => Position.Position switch { 0 => 1, 2 when !isStrip => 0.5f, _ => 0 };

    /// <param name="toggled">Called with true when the player expands the ad, and with false when they collapse it.</param>
    public static SideAd Open(AdKind kind, AdPosition position, Action clicked, Action<bool> toggled, Action closed) =>
        UiBuilding.NewCanvas("SideAd " + kind.Name, Order, screen =>
        {
            screen.RunsWhileSuspended = true;
            screen.KeepAcrossScenes();
            screen.Add(new SideAd
            {
                Kind = kind,
                Position = position,
                Game = InventedGame.Next(),
                Clicked = clicked,
                Toggled = toggled,
                Closed = closed,
            });
        }).Get<SideAd>();

    /// <summary>Reserves room for a strip that is still loading, so that nothing moves under the player's finger when it appears.</summary>
    public static SideAd OpenPlaceholder(AdKind kind, AdPosition position) =>
        UiBuilding.NewCanvas("SideAd to come", Order, screen =>
        {
            screen.KeepAcrossScenes();
            screen.Add(new SideAd { Kind = kind, Position = position });
        }).Get<SideAd>();

    public void MoveTo(AdPosition target)
    {
        if (Position == target) return;
        Position = target;
        Rebuild();
    }

    protected override void OnCreate() => Rebuild();

    protected override void OnDestroy()
    {
        reservesRoom = false;
        MakeRoom();
    }

    void Rebuild()
    {
        foreach (var child in Owner.Children) child.Destroy();
        var size = Kind.Style switch
        {
            AdStyle.Rectangle => rectangle,
            AdStyle.Collapsible when isExpanded => large,
            AdStyle.Closable => large,
            _ => strip,
        };
        isStrip = size == strip;
        reservesRoom = size != rectangle;
        if (Game != null) AddContent(Game, size);
        MakeRoom();
    }

    void AddContent(InventedGame game, Vector2 size)
    {
        var maxOffset = (Canvas.Size.X - size.X) / 2;
        var x = Math.Clamp(Position.OffsetX * Canvas.Size.X, -maxOffset, maxOffset);
        var pivot = new Vector2(0.5f, isStrip ? 1 - Edge : Edge);
        var area = Owner.Ui("Area", x, OffsetFromEdge(), size.X, size.Y, new(0.5f, Edge), pivot);
        if (isStrip) AdLayout.Strip(area, game);
        else AdLayout.Wide(area, game);
        area.Get("AdAction").OnTap(() =>
        {
            Clicked?.Invoke();
            area.Get("Line").Get<Label>().SetTextByKey(game.Confession);
        });

        if (Kind.Style == AdStyle.Closable)
        {
            AddCornerButton(area, "AdClose", "button-close").OnTap(Closed);
        }
        else if (Kind.Style == AdStyle.Collapsible)
        {
            var fold = AddCornerButton(area, "AdFold", "round-sky").OnTap(Toggle);
            fold.Ui("Sign", 0, 2, 50, 50).Picture(isExpanded ? "art/ui/icon-minus" : "art/ui/icon-plus");
        }
    }

    /// <summary>Returns the ad's distance from its anchor. A large card covers the room that it reserves for the strip.</summary>
    float OffsetFromEdge()
    {
        if (isStrip) return 0;
        var reserved = reservesRoom && Edge != 0.5f ? strip.Y : 0;
        var offset = Position.OffsetY * Canvas.Size.Y - reserved;
        return Position.Position == 0 ? -offset : offset;
    }

    void Toggle()
    {
        isExpanded = !isExpanded;
        Toggled?.Invoke(isExpanded);
        Rebuild();
    }

    static void MakeRoom()
    {
        var reserving = Scenes.FindAll<SideAd>().FindAll(static ad => ad.reservesRoom);
        Screen.RoomAbove = reserving.Exists(static ad => ad.Edge == 1) ? strip.Y : 0;
        Screen.RoomBelow = reserving.Exists(static ad => ad.Edge == 0) ? strip.Y : 0;
    }

    static SceneObject AddCornerButton(SceneObject area, string name, string sprite) =>
        area.Ui(name, -50, -50, 84, 84, Vector2.One).Picture("art/ui/" + sprite);
}
