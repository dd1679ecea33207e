namespace PimbrelMain;

/// <summary>One tab of the wardrobe: the items on offer, and which of them the player owns, saved page by page.</summary>
public sealed class WardrobeTab(List<ListObjectSkinData> offered, string pageKey, string countKey, string firstTimeKey)
{
    List<ListObjectSkinDataNew>? pages;

    /// <summary>The items on offer; loads the saved pages first, so that their ownership is up to date.</summary>
    public List<ListObjectSkinData> Offered
    {
        get
        {
            if (pages == null) Load();
            return offered;
        }
    }

    /// <summary>Whether nothing was saved yet.</summary>
    public bool IsOpenFirstTime => Prefs.GetBool(firstTimeKey, fallback: true);

    /// <summary>The saved pages. They are loaded before the first change, so that no owned item is lost.</summary>
    public List<ListObjectSkinDataNew> Pages => pages ?? Load();

    public IEnumerable<DataShopSkinNew> Items => Pages.SelectMany(static page => page.listDataShopSkin);

    IEnumerable<DataShopSkin> OfferedItems => offered.SelectMany(static page => page.listDataShopSkin);

    public Sprite? SpriteOf(DataShopSkinNew item) =>
        OfferedItems.FirstOrDefault(offer => offer._name == item._name)?._avatar;

    public void MarkOwned(Predicate<DataShopSkinNew> match)
    {
        var hasChanged = false;
        foreach (var item in Items)
        {
            if (item._done || !match(item)) continue;
            item._done = true;
            hasChanged = true;
        }
        if (!hasChanged) return;
        UpdateOffered();
        Store();
    }

    /// <summary>Puts on the item with this name; returns null if there is none.</summary>
    public DataShopSkinNew? Wear(string name)
    {
        DataShopSkinNew? worn = null;
        foreach (var item in Items)
        {
            item._use = item._name == name;
            if (item._use) worn = item;
        }
        Store();
        return worn;
    }

    public void Store()
    {
        for (var i = 0; i < Pages.Count; i++) Prefs.SetString($"{pageKey}{i}", Json.Write(Pages[i]));
        Prefs.SetInt(countKey, Pages.Count);
        Prefs.SetBool(firstTimeKey, false);
        Prefs.Save();
    }

    /// <summary>
    /// Loads the saved state of each item into the pages now on offer: another version may have had other items, or another order.
    /// </summary>
    public List<ListObjectSkinDataNew> Load()
    {
        var stored = ReadStored();
        var isEmpty = stored.Count == 0;
        pages = [.. offered.Select(NewPage)];
        foreach (var item in Items)
        {
            if (!stored.Remove(item._name, out var saved)) continue;
            item._done |= saved._done;
            item._use = saved._use;
            item._ticket = saved._ticket;
            item._numberAds = saved._numberAds;
        }
        // Items that only another version offers are kept, in case the player returns to it.
        pages[^1].listDataShopSkin.AddRange(stored.Values);
        UpdateOffered();
        if (isEmpty) Store();
        return pages;
    }

    /// <summary>Returns the saved items by name.</summary>
    Dictionary<string, DataShopSkinNew> ReadStored()
    {
        var stored = new Dictionary<string, DataShopSkinNew>();
        if (IsOpenFirstTime) return stored;
        for (var i = 0; i < Prefs.GetInt(countKey); i++)
        {
            var page = master.MasterHelper.JsonDeserialize<ListObjectSkinDataNew>(Prefs.GetString($"{pageKey}{i}"));
            foreach (var item in page?.listDataShopSkin ?? []) stored[item._name] = item;
        }
        return stored;
    }

    /// <summary>Updates which of the items on offer the player owns.</summary>
    void UpdateOffered()
    {
        var owned = Items.Where(static item => item._done).Select(static item => item._name).ToHashSet();
        foreach (var item in OfferedItems) item._done = owned.Contains(item._name);
    }

    static ListObjectSkinDataNew NewPage(ListObjectSkinData page, int pageIndex) => new()
    {
        listDataShopSkin = [.. page.listDataShopSkin.Select((item, index) => new DataShopSkinNew
        {
            idAvata = index,
            idListSkin = pageIndex,
            _name = item._name,
            _nameAnimtion = item._nameAnimtion,
            _done = item._done,
            _use = item._use,
            _ticket = item._ticket,
            _numberAds = item._numberAds,
        })],
    };
}
