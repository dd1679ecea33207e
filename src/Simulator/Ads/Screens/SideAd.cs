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

    AdKind kind = null!;
    AdPosition position;
    InventedGame game = null!;
    bool isStrip, reservesRoom, isOpen = true;
    Action clicked = null!, closed = null!;
    Action<bool> toggled = null!;

    public bool IsPlaceholder { get; private set; }
    float Edge => position.Position switch { 0 => 1, 2 when !isStrip => 0.5f, _ => 0 };
    float Inward => position.Position == 0 ? -1 : 1;
    float EdgeOffset => isStrip ? 0 : Inward * (position.OffsetY * Canvas.Size.Y - (reservesRoom && Edge != 0.5f ? strip.Y : 0));

    /// <param name="toggled">Called with true when the player expands the ad, and with false when they collapse it.</param>
    public static SideAd Open(AdKind kind, AdPosition position, Action clicked, Action<bool> toggled, Action closed) =>
        UiBuilding.NewCanvas("SideAd " + kind.Name, Order, screen =>
        {
            screen.RunsWhileSuspended = true;
            screen.KeepAcrossScenes();
            screen.Add(new SideAd
            {
                kind = kind,
                position = position,
                game = InventedGame.Next(),
                clicked = clicked,
                toggled = toggled,
                closed = closed,
            });
        }).Get<SideAd>();

    /// <summary>Reserves room for a strip that is still loading, so that nothing moves under the player's finger when it appears.</summary>
    public static SideAd OpenPlaceholder(AdPosition position) =>
        UiBuilding.NewCanvas("SideAd to come", Order, screen =>
        {
            screen.KeepAcrossScenes();
            screen.Add(new SideAd { position = position, isStrip = true, reservesRoom = true, IsPlaceholder = true });
        }).Get<SideAd>();

    public void MoveTo(AdPosition target)
    {
        if (position == target) return;
        position = target;
        UpdateLayout();
    }

    protected override void OnCreate() => UpdateLayout();

    void UpdateLayout()
    {
        if (IsPlaceholder) MakeRoom();
        else Rebuild(isOpen);
    }

    void Rebuild(bool expanded)
    {
        isOpen = expanded;
        foreach (var child in Owner.Children) child.Destroy();
        var size = kind.Style switch
        {
            AdStyle.Rectangle => rectangle,
            AdStyle.Collapsible when isOpen => large,
            AdStyle.Closable => large,
            _ => strip,
        };
        isStrip = size == strip;
        reservesRoom = size != rectangle;
        var maxOffset = (Canvas.Size.X - size.X) / 2;
        var area = Owner.Ui("Area", Math.Clamp(position.OffsetX * Canvas.Size.X, -maxOffset, maxOffset), EdgeOffset,
            size.X, size.Y, new(0.5f, Edge), new(0.5f, isStrip ? 1 - Edge : Edge));
        MakeRoom();
        if (isStrip) AdLayout.Strip(area, game);
        else AdLayout.Wide(area, game);
        area.Get("AdAction").OnTap(() => Click(area));

        if (kind.Style == AdStyle.Closable)
        {
            CornerButton(area, "AdClose", "button-close").OnTap(closed);
        }
        else if (kind.Style == AdStyle.Collapsible)
        {
            CornerButton(area, "AdFold", "round-sky").OnTap(() => Toggle(!isOpen))
                .Ui("Sign", 0, 2, 50, 50).Picture(isOpen ? "art/ui/icon-minus" : "art/ui/icon-plus");
        }
    }

    protected override void OnDestroy()
    {
        reservesRoom = false;
        MakeRoom();
    }

    static void MakeRoom()
    {
        var reserving = Scenes.FindAll<SideAd>().FindAll(static ad => ad.reservesRoom);
        Screen.RoomAbove = reserving.Exists(static ad => ad.Edge == 1) ? strip.Y : 0;
        Screen.RoomBelow = reserving.Exists(static ad => ad.Edge == 0) ? strip.Y : 0;
    }

    void Toggle(bool isOpen)
    {
        toggled(isOpen);
        Rebuild(isOpen);
    }

    void Click(SceneObject area)
    {
        clicked();
        area.Get("Line").Get<Label>().SetTextByKey(game.Confession);
    }

    static SceneObject CornerButton(SceneObject area, string name, string sprite) =>
        area.Ui(name, -50, -50, 84, 84, Vector2.One).Picture("art/ui/" + sprite);
}
