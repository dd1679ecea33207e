namespace Simulator;

/// <summary>
/// An ad beside the game: a strip, for which the game view makes room; a rectangle over the game; or a large card, which folds
/// into a strip or closes. The card reserves the strip's room too, so that nothing moves when one replaces the other.
/// </summary>
public sealed class SideAd : Component
{
    const int Order = 10_000;

    /// <summary>The height leaves the hub's Play button uncovered.</summary>
    static readonly Vector2 large = new(1080, 390);

    static readonly Vector2 strip = new(1080, Simulation.BannerHeight), rectangle = new(660, 550);

    AdKind kind = null!;
    AdPlace place;
    InventedGame game = null!;
    bool isStrip, needsRoom, isOpen = true;
    Action clicked = null!, closed = null!;
    Action<bool> folded = null!;

    /// <param name="folded">Called with true when the player unfolds the ad, and with false when they fold it.</param>
    public static SideAd Open(AdKind kind, AdPlace place, Action clicked, Action<bool> folded, Action closed) =>
        UiBuilding.NewCanvas("SideAd " + kind.Name, Order, screen =>
        {
            screen.RunsWhileSuspended = true;
            screen.KeepAcrossScenes();
            screen.Add<SideAd>(ad =>
            {
                (ad.kind, ad.place, ad.game) = (kind, place, InventedGame.Next());
                (ad.clicked, ad.folded, ad.closed) = (clicked, folded, closed);
            });
        }).Get<SideAd>()!;

    /// <summary>Reserves room for a strip that is still loading, so that nothing moves under the player's finger when it appears.</summary>
    public static SideAd Await(AdPlace place) =>
        UiBuilding.NewCanvas("SideAd to come", Order, screen =>
        {
            screen.KeepAcrossScenes();
            screen.Add<SideAd>(ad => (ad.place, ad.isStrip, ad.needsRoom, ad.IsAwaited) = (place, true, true, true));
        }).Get<SideAd>()!;

    public bool IsAwaited { get; private set; }

    public void MoveTo(AdPlace target)
    {
        if (place == target) return;
        place = target;
        Stand();
    }

    protected override void OnCreate() => Stand();

    void Stand()
    {
        if (IsAwaited) MakeRoom();
        else Lay(isOpen);
    }

    void Lay(bool unfolded)
    {
        isOpen = unfolded;
        foreach (var old in Owner.Children) old.Destroy();
        var size = kind.Look switch
        {
            AdLook.Rectangle => rectangle,
            AdLook.Collapsible when isOpen => large,
            AdLook.Closable => large,
            _ => strip,
        };
        isStrip = size == strip;
        needsRoom = size != rectangle;
        var reach = (Canvas.Size.X - size.X) / 2;
        var area = Owner.Ui("Area", Math.Clamp(place.OffsetX * Canvas.Size.X, -reach, reach), Outset, size.X, size.Y, new(0.5f, Edge), new(0.5f, isStrip ? 1 - Edge : Edge));
        MakeRoom();
        if (isStrip) AdLayout.Strip(area, game);
        else AdLayout.Wide(area, game);
        area.Find("AdAction")!.OnTap(() => Click(area));

        if (kind.Look == AdLook.Closable) Corner(area, "AdClose", "button-close").OnTap(closed);
        else if (kind.Look == AdLook.Collapsible)
            Corner(area, "AdFold", "round-sky").OnTap(() => Fold(!isOpen)).Ui("Sign", 0, 2, 50, 50).Picture(isOpen ? "art/ui/icon-minus" : "art/ui/icon-plus");
    }

    protected override void OnDestroy()
    {
        needsRoom = false;
        MakeRoom();
    }

    float Edge => place.Position switch { 0 => 1, 2 when !isStrip => 0.5f, _ => 0 };
    float Inward => place.Position == 0 ? -1 : 1;
    float Outset => isStrip ? 0 : Inward * (place.OffsetY * Canvas.Size.Y - (needsRoom && Edge != 0.5f ? strip.Y : 0));

    static void MakeRoom()
    {
        var needy = Scenes.FindAll<SideAd>().FindAll(static ad => ad.needsRoom);
        Screen.RoomAbove = needy.Exists(static ad => ad.Edge == 1) ? strip.Y : 0;
        Screen.RoomBelow = needy.Exists(static ad => ad.Edge == 0) ? strip.Y : 0;
    }

    void Fold(bool isOpen)
    {
        folded(isOpen);
        Lay(isOpen);
    }

    void Click(SceneObject area)
    {
        clicked();
        area.Find("Line")!.Get<Label>()!.Say(game.Confession);
    }

    static SceneObject Corner(SceneObject area, string name, string picture) =>
        area.Ui(name, -50, -50, 84, 84, Vector2.One).Picture("art/ui/" + picture);
}
