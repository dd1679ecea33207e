/*
 * Registers a scene whose callback builds one canvas: a background, a scrolled column of sample
 * panels and a fixed row of counters above it. Each sample class adds its panel through Section
 * and mostly fills it through Sample, which gives them a common look. The counters go into one
 * GalleryWallet, which the reward samples charge and credit. Creation order matters, since later
 * objects are drawn in front.
 */
namespace Foundation;

/// <summary>Shows every shared widget and effect in action, as a reference for building screens.</summary>
public static class GalleryScene
{
    public const string Name = "gallery";

    /// <summary>
    /// Height kept free above the list. The counters sit 85 below the top edge, in the middle of
    /// this strip.
    /// </summary>
    const float TopBar = 170;

    public static void Register() => Scenes.Register(Name, Build);

    static void Build()
    {
        // The sound objects are built only if none exist yet, so opening the gallery after another
        // scene does not add a second set.
        if (!SoundManager.Instance.Exists()) SoundObjects.Build();
        UiBuilding.NewCanvas(Name, 0, canvas =>
        {
            canvas.UiFill("Ground").Picture("art/hub/backgrounds/tab-events");
            var list = canvas.UiFill("List", new Border(0, 0, 0, TopBar)).Scrolled()
                .Column(36, padding: new Border(40, 60, 40, 40), fit: true);

            // The order and the start values must match the arrays in GalleryWallet, where hammers
            // are kind 0, tickets 1 and stars 2. Otherwise a counter would show another balance
            // than the one being charged.
            var wallet = new GalleryWallet(
                Counter(canvas, "Hammers", "icon-hammer", -380, 12),
                Counter(canvas, "Tickets", "icon-ticket", -80, 3),
                Counter(canvas, "Stars", "icon-star", 220, 48));
            RewardSamples.Build(list, wallet);
            PreviewSamples.Build(list, canvas);
            PopupSamples.Build(list, canvas);
            BarSamples.Build(list);
            NumberSamples.Build(list);
            RowSamples.Build(list);
            MovementSamples.Build(list);
            FigureSamples.Build(list);

            // Until this call the wallet has no effects to play. The samples may receive it
            // earlier because they use it only when a button is tapped.
            wallet.AddEffects(canvas);
            canvas.AddClickFX();
        });
    }

    /// <summary>Adds a titled panel to the list.</summary>
    public static SceneObject Section(this SceneObject list, string title, float height)
    {
        var panel = list.Ui(title, width: 1000, height: height).Picture("art/ui/panel-cream");
        panel.Ui("Title", 0, -14, 520, 130, anchor: new Vector2(0.5f, 1)).Picture("art/ui/ribbon-grape")
            .Ui("Text", 0, 13, 300, 70).Text(title, 46, Color.White, outline: 7);
        return panel;
    }

    /// <summary>Adds a coloured button with a caption.</summary>
    public static SceneObject Sample(this SceneObject parent, string caption, float x, float y, Action? tapped, string color = "lemon",
        float width = 260) =>
        parent.Ui(caption, x, y, width, 110).Picture("art/ui/button-" + color).Caption(caption, 40).Tappable(tapped);

    /// <summary>Hides an object and shows it again, which restarts its animations.</summary>
    public static void Replay(this SceneObject item)
    {
        item.ActiveSelf = false;
        item.ActiveSelf = true;
    }

    static CountingText Counter(SceneObject canvas, string name, string icon, float x, int value)
    {
        var pill = canvas.Ui(name, x, -85, 242, 88, anchor: new Vector2(0.5f, 1)).Picture("art/ui/counter");
        // GalleryWallet finds this child by the name "Icon" through the parent of the number, so
        // the name and the nesting must stay.
        pill.Ui("Icon", -100, 2, 112, 112).Picture("art/ui/" + icon);
        var number = pill.Ui("Value", 24, 2, 130, 60).Text("", 44, Palette.Cream);
        var text = number.Add<CountingText>();
        text.Show(value);
        return text;
    }
}
