namespace Fishing;

/// <summary>Shows the panel of the current phase and the player's balances.</summary>
public sealed class UIController : SceneSingleton<UIController>
{
    public required Button setting;
    public required UIStart uiStart;
    public required UIFishing uiFishing;
    public required UISlash uiSlash;
    public required UISetting uiSetting;
    public required CountingText textheart, textTicket;

    public UIState state { get; private set; }

    static global::PimbrelMain.Manager Wallet => global::PimbrelMain.Manager.Instance;

    protected override void OnCreate()
    {
        base.OnCreate();
        setting.Clicked += OnSettingClick;
        textheart.Show(Wallet.GetHeart());
        textTicket.Show(Wallet.GetTicket());
    }

    public void Changetext()
    {
        textheart.CountTo(Wallet.GetHeart());
        textTicket.CountTo(Wallet.GetTicket());
    }

    public void SwitchUIState(UIState next)
    {
        state = next;
        switch (next)
        {
            case UIState.Start: HandleStart(); break;
            case UIState.Fishing: HandleFishing(); break;
            case UIState.Slashing: HandleSlash(); break;
        }
    }

    public void HandleStart()
    {
        ClearUI();
        uiStart.Initialize();
    }

    public void HandleFishing()
    {
        ClearUI();
        uiFishing.Initialize();
    }

    public void HandleSlash()
    {
        ClearUI();
        uiSlash.Initialize();
    }

    /// <summary>Shows the balances again at the end of a round, without the pause button.</summary>
    public void ShowBalances()
    {
        uiSlash.topSetting.ActiveSelf = true;
        setting.Owner.ActiveSelf = false;
    }

    public void ClearUI()
    {
        uiStart.Clear();
        uiFishing.Clear();
        uiSlash.Clear();
        setting.Owner.ActiveSelf = true;
    }

    public void OnSettingClick() => uiSetting.Initialize();
}
