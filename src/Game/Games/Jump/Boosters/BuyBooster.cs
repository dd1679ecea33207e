using Hub;

namespace PimbrelJump;

/// <summary>Sells one booster for tickets or an ad while the run is paused.</summary>
public sealed class BuyBooster : Component
{
    const string Placement = "buy_booster";

    public required BoosterType boosterType;
    public required BoosterSO boosterSO;
    public required Button exitButton, buyCoin, buyAD;
    public required Label price;
    public required CountingText coinCount;

    /// <summary>The button that shows the stock during the run.</summary>
    public required BoosterBtn boosterBtn;
    public required PopupRoot popup;

    /// <summary>Flies the paid tickets to the booster's icon.</summary>
    public required UnCoinFx unCoinFx;
    public required SceneObject boosterImg;

    /// <summary>Whether the paid tickets are still flying.</summary>
    public bool isBuy;

    static GameManager Game => GameManager.Instance!;
    static global::PimbrelMain.Manager Wallet => global::PimbrelMain.Manager.Instance;

    int Price => boosterSO.GetBoosterPrice(boosterType);
    bool CanPay => Price > 0 && Wallet.GetTicket() >= Price;

    protected override void OnCreate()
    {
        exitButton.Clicked += Close;
        buyCoin.Clicked += BuyCoin;
        buyAD.Clicked += BuyAD;
    }

    protected override void OnEnable()
    {
        isBuy = false;
        Game.Pause();
        coinCount.Show(Wallet.GetTicket());
        UpdateCount();
    }

    public void AnimatedUI() => popup.Open();

    public void UpdateCount()
    {
        price.SetValue(Price);
        coinCount.CountTo(Wallet.GetTicket());
        buyCoin.Interactable = CanPay;
    }

    public void BuyCoin()
    {
        if (isBuy || popup.IsClosing || !Wallet.BuyBooster(Game.minigame, (int)boosterType, Price)) return;
        isBuy = true;
        ShowGrant();
        HearTickerJump.Instance?.ChangeValue();
        UpdateCount();
        unCoinFx.PlayFx(() => isBuy = false, 0, buyCoin.Owner, boosterImg, boosterImg, Price);
    }

    public void BuyAD()
    {
        if (popup.IsClosing) return;
        RewardVideo.Watch(Placement, this, () =>
        {
            boosterBtn.ChangeStock(1);
            ShowGrant();
        });
    }

    public void Close()
    {
        if (!isBuy) popup.Close(Game.Resume);
    }

    void ShowGrant()
    {
        boosterBtn.Refresh();
        boosterImg.PunchScale(0.2f, 0.5f, 3).Unscaled();
    }
}
