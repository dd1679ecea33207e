using Hub;

namespace PimbrelMain;

/// <summary>An item of the wardrobe: how it looks, and what its button does.</summary>
public sealed class ElementSkin : Component
{
    static readonly Color BuyTextColor = Color.White, noBuyTextColor = Color.Hex("#FFC2CC"), UseTextColor = Color.White;

    public required Image _background, _avt, _backgroundBtn, _icon;
    public required Label _name, _quality;

    /// <summary>The button that previews the item.</summary>
    public required Button _buttonDemo;

    /// <summary>The button that gets or wears the item.</summary>
    public required Button _buttonBuy;

    /// <summary>Mark of the item being worn.</summary>
    public required SceneObject _checkDone;

    UIShopSkin _shopSkin = null!;

    /// <summary>Shows this item on the stage, as a costume or as a slice style.</summary>
    Action<string> callSkinChange = null!;

    public DataShopSkinNew Item { get; private set; } = null!;

    public void Init(UIShopSkin shopSkin, DataShopSkinNew item, Sprite sprite, Action<string> showOnStage)
    {
        _shopSkin = shopSkin;
        Item = item;
        callSkinChange = showOnStage;
        Owner.Name = item._name;
        _avt.Sprite = sprite;
        _name.SetTextByKey(item._name);
        _buttonDemo.Clicked = Preview;
    }

    public void Show(bool isPreviewed)
    {
        var isWorn = Item._done && Item._use;
        var usualBackground = isWorn ? "art/ui/slot-used" : "art/ui/slot-normal";
        _background.Sprite = Assets.Sprite(isPreviewed ? "art/ui/slot-selected" : usualBackground);
        _checkDone.ActiveSelf = isWorn;
        _buttonBuy.Owner.ActiveSelf = !isWorn;
        _icon.Owner.ActiveSelf = !Item._done;
        // The icon, which an unlocked item doesn't have, is to the left of the text.
        _quality.Owner.Rect.OffsetMin = _quality.Owner.Rect.OffsetMin with { X = Item._done ? 18 : 70 };

        if (Item._done)
        {
            SetUpButton("button-sky", UseTextColor, UseSkin);
            _quality.SetTextByKey("use");
        }
        else if (Item._ticket > 0)
        {
            var canPay = _shopSkin.countTicket >= Item._ticket;
            SetUpButton(canPay ? "button-leaf" : "button-fog", canPay ? BuyTextColor : noBuyTextColor, BuyTicket, "icon-ticket");
            _quality.SetPlainText($"{Item._ticket}");
        }
        else
        {
            SetUpButton("button-leaf", BuyTextColor, BuyAds, "icon-video");
            _quality.SetPlainText($"{Item._numberAds}");
        }
    }

    void SetUpButton(string sprite, Color textColor, Action action, string icon = "")
    {
        _backgroundBtn.Sprite = Assets.Sprite("art/ui/" + sprite);
        _buttonBuy.Clicked = action;
        _quality.Tint = textColor;
        if (icon != "") _icon.Sprite = Assets.Sprite("art/ui/" + icon);
    }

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
        HearTicker.Instance?.ChangeValue();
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
