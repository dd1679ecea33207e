namespace PimbrelMain;

/// <summary>An item of the wardrobe: how it looks, and what its button does.</summary>
public sealed partial class ElementSkin : Component
{
    static readonly Color BuyTextColor = Color.White, noBuyTextColor = Color.Hex("#FFC2CC"), UseTextColor = Color.White;

    public required Image _background, _avt, _backgroundBtn, _icon;
    public required Label _name, _quality;

    /// <summary>The button that previews the item, and the one that gets or wears it.</summary>
    public required Button _buttonDemo, _buttonBuy;

    /// <summary>Mark of the item being worn.</summary>
    public required SceneObject _checkDone;

    UIShopSkin _shopSkin = null!;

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
        _background.Sprite = Assets.Sprite(isPreviewed ? "art/ui/slot-selected" : isWorn ? "art/ui/slot-used" : "art/ui/slot-normal");
        _checkDone.ActiveSelf = isWorn;
        _buttonBuy.Owner.ActiveSelf = !isWorn;
        _icon.Owner.ActiveSelf = !Item._done;
        _quality.Owner.Rect!.OffsetMin = _quality.Owner.Rect.OffsetMin with { X = Item._done ? 18 : 70 };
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
}
