namespace PimbrelMain;

// What a tap does: preview, buy, watch a video, wear.
public sealed partial class ElementSkin
{
    /// <summary>Shows this item on the stage, as a costume or as a slice style.</summary>
    Action<string> callSkinChange = null!;

    public void BuyTicket()
    {
        Log.Info("mysdk: Logg: on click buy ticket");
        if (_shopSkin.countTicket < Item._ticket)
        {
            HearTicker.Refuse(_buttonBuy.Owner, HubCurrency.Ticket);
            return;
        }
        Prefs.Atomically(() =>
        {
            Manager.Instance.Add(HubCurrency.Ticket, -Item._ticket);
            _shopSkin.SetDoneSkinInData(Item._name);
        });
        HearTicker.Instance.OrNull()?.ChangeValue();
        _shopSkin.ShowItems(this);
        Celebrate();
    }

    /// <summary>Unlocks the item for a video, and wears it at once.</summary>
    public void BuyAds()
    {
        SoundManager.Instance.PlaySFX("Click");
        Log.Info("mysdk: Logg: on click buy ads");
        RewardVideo.Watch("adsBonus", () =>
        {
            Prefs.Atomically(() =>
            {
                _shopSkin.SetDoneSkinInData(Item._name);
                if (IsLive) Wear();
            });
            if (IsLive) Celebrate();
        });
        HubAds.PreloadGifts("adsBonus");
    }

    public void UseSkin()
    {
        SoundManager.Instance.PlaySFX("Click");
        Log.Info("mysdk: Logg: on click use skin");
        Wear();
        _shopSkin.demoSkinInShopSkin.Cheer();
    }

    void Preview()
    {
        SoundManager.Instance.PlaySFX("Click");
        callSkinChange(Item._nameAnimtion);
        _shopSkin.ShowItems(this);
    }

    void Wear()
    {
        _shopSkin.SetUseSkinInData(Item._name);
        callSkinChange(Item._nameAnimtion);
        _shopSkin.ShowItems();
    }

    void Celebrate()
    {
        SoundManager.Instance.PlaySFX("changeSkinPimbrel");
        callSkinChange(Item._nameAnimtion);
        _shopSkin.demoSkinInShopSkin.Cheer();
        Owner.PunchScale(0.12f, 0.5f, 4).Unscaled();
    }
}
