/*
 * Builds the packs' popups in code and ties each pack to the template it uses. Register stores a
 * builder under each template path, and AddPackManager gives each configured pack a path through
 * TemplateOf, so both must agree on the paths. Build lays out the window and its rows of products,
 * then hands the popup component references to the objects it fills in later. The links of the
 * subscription are added to the window that Build returns, under the names by which SubPack looks
 * them up.
 */
namespace master;

/// <summary>Layouts of the packs' popups, one for each number of products.</summary>
public static class PackLayouts
{
    const string Folder = "UI/Packs/", Weekend = Folder + "Weekend", Club = Folder + "Club";
    const int MaxRows = 2;
    const float Width = 900, HeaderHeight = 560, RowHeight = 226, GiftSize = 124, GiftGap = 6, TermsHeight = 70;

    /// <summary>Bottom edge of all windows, so that the row of packs below them stays in place.</summary>
    const float BottomY = -490;

    public static void Register()
    {
        for (var rows = 1; rows <= MaxRows; rows++)
        {
            // Each lambda needs its own copy: a for loop has a single variable, which would be 3
            // for a builder that runs after the loop.
            var count = rows;
            Templates.Register(Folder + count, root => Build<OfferPack>(root, count, "popup-1", "ribbon-strawberry"));
        }
        Templates.Register(Weekend, static root => Build<WeekendPack>(root, 1, "popup-2", "ribbon-tangerine"));
        Templates.Register(Club, static root =>
        {
            // One link is enough to need the footer. Both are added in any case, because
            // SubPack.Setup looks up both and then hides those without a page.
            var hasTerms = AppConfig.urlPolicy != "" || AppConfig.urlTerms != "";
            var window = Build<SubPack>(root, 1, "popup-3", "ribbon-grape", hasTerms ? TermsHeight : 0);
            AddLink(window, "Policy", -195, "pack_privacy");
            AddLink(window, "Terms", 195, "pack_terms");
        });
    }

    /// <summary>Adds a pack manager to an object; its popups are created below the holder.</summary>
    public static IAPManager AddPackManager(this SceneObject o, SceneObject holder) => o.Add(new IAPManager
    {
        dbPack = new() { allPackData = [.. DB_PackConfigSO.Current.data.Select(NewPack)] },
        holdPopupPack = holder,
        configController = new PackConfigController(),
    });

    /// <summary>
    /// Leaves config null, so the pack isn't offered until SetConfig supplies its rules.
    /// </summary>
    static DB_Pack NewPack(DB_PackConfig pack) => new() { type = pack.type, prefabDir = TemplateOf(pack) };

    /// <summary>
    /// Two kinds have a fixed template with one row. The others go by their number of products,
    /// which must be from 1 to MaxRows to match a registered path: two products give "UI/Packs/2".
    /// </summary>
    static string TemplateOf(DB_PackConfig pack) => pack.type switch
    {
        PackType.SubPack => Club,
        PackType.WeekendPack => Weekend,
        _ => Folder + pack.groupData.Length,
    };

    /// <summary>Fills a popup and returns its window.</summary>
    static SceneObject Build<T>(SceneObject root, int rows, string frame, string ribbon, float footerHeight = 0) where T : BasePack, new()
    {
        // One row without a footer gives 560 + 226 + 40 = 826; two rows give 1052.
        var height = HeaderHeight + rows * RowHeight + 40 + footerHeight;
        var top = height / 2;
        var window = root.Window("shop_title", Width, height, static () => { }, frame, ribbon);
        // The position is that of the centre, so half the height is added to the bottom edge: a
        // height of 826 gives -490 + 413 = -77.
        window.Rect.AnchoredPosition = new Vector2(0, BottomY + top);

        window.Rays(0, top - 275, 470);
        var picture = window.Ui("Picture", 0, top - 275, 310, 280).Add(new Image { KeepProportions = true });
        var clock = window.Ui("Clock", 278, top - 385, 232, 72).Picture("art/ui/counter");
        clock.Ui("Icon", -88, 4, 88, 88).Picture("art/ui/icon-timer");
        var time = clock.Ui("Left", 24, 1, 150, 50).Text("", 34, Palette.Cream);

        var line = window.Ui("Line", 0, top - 485, 760, 100).Text("", 40, wrap: true, bold: false);
        // Lies 96 below the window's bottom edge, which is at the same place for all heights.
        var shelf = window.Ui("Shelf", 0, -top - 96, 1000, 110);
        var products = new BasePack.GroupPack[rows];
        // Rows are placed by their centres, hence the half: a single row is at 413 - 560 - 113 =
        // -260.
        for (var i = 0; i < rows; i++) products[i] = Row(window, $"Row{i}", top - HeaderHeight - (i + 0.5f) * RowHeight);

        var popup = root.Add(new T
        {
            btnClose = window.CloseButton(),
            txtTitle = window.Title(),
            picture = picture,
            txtTime = time.Get<Label>(),
            holdTime = clock,
            des = [new() { txtDes = line.Get<Label>(), holdDes = line }],
            packs = products,
        });
        shelf.Add(new PackShelf { popup = popup });
        return window;
    }

    static BasePack.GroupPack Row(SceneObject window, string name, float y)
    {
        var card = window.Ui(name, 0, y, 790, RowHeight - 18).Picture("art/ui/card");
        var goods = card.Ui("Goods", -110, 0, 0, GiftSize).Row(GiftGap, fit: true);
        var gifts = goods.AddListResUI("Gifts", size: GiftSize, gap: GiftGap);
        var noAds = goods.Ui("NoAds", 0, 0, GiftSize, GiftSize).Picture("art/ui/icon-no-ads");
        // The null action still makes this a button, which Get needs below.
        var buy = card.Ui("Buy", 268, -12, 212, 112).Picture("art/ui/button-leaf").OnTap(null);
        var oldPrice = card.Ui("OldPrice", 242, 66, 180, 44).Text("", 34, Palette.Faded);
        var stroke = oldPrice.Ui("Stroke", 0, 0, 130, 5);
        stroke.LocalRotation = -6;
        stroke.Add(new Image { Tint = Palette.Strawberry });
        var (sale, saleText) = Tag(card, "Sale", 376, 92, "round-strawberry");
        var (value, valueText) = Tag(card, "Value", -378, 92, "round-grape");

        return new()
        {
            txtPrice = buy.UiFill("Price", new Border(20, 16, 20, 10)).Text("", 48, Color.White, outline: 8).Get<Label>(),
            txtOldPrice = oldPrice.Get<Label>(),
            buyButton = buy.Get<Button>(),
            gifts = gifts,
            objRemoveAdsFull = noAds,
            objSaleValue = sale,
            txtSaleValue = saleText,
            objXValue = value,
            txtXValue = valueText,
        };
    }

    static (SceneObject Tag, Label Text) Tag(SceneObject card, string name, float x, float y, string image)
    {
        var tag = card.Ui(name, x, y, 108, 108).Picture("art/ui/" + image);
        tag.LocalRotation = x > 0 ? -8 : 8;
        return (tag, tag.UiFill("Text", 12).Text("", 34, Color.White, outline: 6).Get<Label>());
    }

    /// <summary>
    /// Anchored to the middle of the window's bottom edge, so that the link stays in the footer at
    /// any height. SubPack.Setup sets the tap action.
    /// </summary>
    static void AddLink(SceneObject window, string name, float x, string textKey) =>
        window.Ui(name, x, 62, 360, 60, anchor: new Vector2(0.5f, 0)).TextByKey(textKey, 32, Palette.Faded).OnTap(null);
}
