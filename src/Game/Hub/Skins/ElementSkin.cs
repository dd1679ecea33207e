namespace PimbrelMain;

/// <summary>An item of the wardrobe.</summary>
public sealed class ElementSkin : Component
{
    static readonly Color tooDear = Color.Hex("#FFC2CC");

    public Image _background = null!, _avt = null!, _backgroundBtn = null!, _icon = null!;
    public Label _name = null!, _quality = null!;

    /// <summary>The item itself, and what gets or wears it.</summary>
    public Button _buttonDemo = null!, _buttonBuy = null!;

    /// <summary>The mark of what is worn.</summary>
    public SceneObject _checkDone = null!;

    Action<ElementSkin> buy = null!, watch = null!, use = null!;

    public DataShopSkinNew Item { get; private set; } = null!;

    public void Init(DataShopSkinNew item, Sprite? picture, Action<ElementSkin> preview, Action<ElementSkin> buy, Action<ElementSkin> watch, Action<ElementSkin> use)
    {
        (Item, this.buy, this.watch, this.use) = (item, buy, watch, use);
        Owner.Name = item._name;
        _avt.Sprite = picture;
        _name.Say(item._name);
        _buttonDemo.Clicked = () => preview(this);
    }

    public void Show(int tickets, bool isPreviewed)
    {
        var isWorn = Item._done && Item._use;
        _background.Sprite = Assets.Sprite(isPreviewed ? "art/ui/slot-selected" : isWorn ? "art/ui/slot-used" : "art/ui/slot-normal");
        _checkDone.ActiveSelf = isWorn;
        _buttonBuy.Owner.ActiveSelf = !isWorn;
        _icon.Owner.ActiveSelf = !Item._done;
        _quality.Owner.Rect!.OffsetMin = _quality.Owner.Rect.OffsetMin with { X = Item._done ? 18 : 70 };
        if (Item._done)
        {
            Offer("button-sky", use);
            _quality.Say("use");
        }
        else if (Item._ticket > 0)
        {
            var canPay = tickets >= Item._ticket;
            Offer(canPay ? "button-leaf" : "button-fog", buy, "icon-ticket");
            _quality.SayAsIs($"{Item._ticket}");
            _quality.Tint = canPay ? Color.White : tooDear;
        }
        else
        {
            Offer("button-leaf", watch, "icon-video");
            _quality.SayAsIs($"{Item._numberAds}");
        }
    }

    void Offer(string look, Action<ElementSkin> action, string icon = "")
    {
        _backgroundBtn.Sprite = Assets.Sprite("art/ui/" + look);
        _buttonBuy.Clicked = () => action(this);
        _quality.Tint = Color.White;
        if (icon != "") _icon.Sprite = Assets.Sprite("art/ui/" + icon);
    }
}
