using Hub;

namespace Games;

/// <summary>A game's offer to play without ads. Each game decides what to pause meanwhile.</summary>
public abstract class NoAdsPanel : Component
{
    protected PopupRoot popup = null!;
    Button closeBtn = null!, buyNoAds = null!;
    Label price = null!;
    SceneObject glowObj = null!;

    /// <summary>Identifies this offer in the store's reports.</summary>
    protected abstract string Placement { get; }

    /// <summary>Builds the popup, and the button in a corner of the start screen that opens it.</summary>
    public static T Build<T>(SceneObject popups, SceneObject start) where T : NoAdsPanel, new()
    {
        var layer = popups.Ui("NoAds");
        layer.ActiveSelf = false;
        var window = layer.Window("shop_no_ads", 860, 1040, static () => { }, "popup-3", "ribbon-grape");
        var glow = window.Ui("Glow", 0, 130, 660, 660).Picture("art/ui/fx-rays");
        window.Ui("Picture", 0, 130, 440, 385).Picture("art/hub/shop/remove-ads");
        window.Ui("Words", 0, -150, 700, 120).TextByKey("shop_no_ads_text", 46, wrap: true, bold: false);
        var buy = window.Ui("Buy", 0, -330, 460, 150).Picture("art/ui/button-leaf").OnTap(null);
        var price = buy.UiFill("Price", new Border(30, 20, 30, 12)).Text("", 64, Color.White, outline: 9).Get<Label>();
        var panel = layer.Add(new T
        {
            closeBtn = window.CloseButton(),
            buyNoAds = buy.Get<Button>(),
            price = price,
            glowObj = glow,
            popup = layer.Get<PopupRoot>(),
        });
        start.NoAdsButton(-90, -470, 112, Vector2.One).Owner.Tappable(panel.Initialize);
        return panel;
    }

    /// <summary>Opens the offer.</summary>
    public virtual void Initialize() => popup.Open();

    /// <summary>Closes the offer.</summary>
    public virtual void Clear() => popup.Close();

    public void RemoveAds() => NoAds.Buy(Placement, Owner, Clear);

    protected override void OnCreate()
    {
        closeBtn.Clicked = Clear;
        buyNoAds.Clicked = RemoveAds;
    }

    protected override void OnEnable()
    {
        price.Text = NoAds.Price;
        glowObj.Spin(3).Unscaled().Id(this);
    }

    protected override void OnDisable() => Tweens.Kill(this);
}
