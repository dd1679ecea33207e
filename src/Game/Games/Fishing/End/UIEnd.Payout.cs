using System.Globalization;
using duzero.sdk;

namespace Fishing;

public sealed partial class UIEnd
{
    const int HammerIcon = 0, MaxLoggedPlays = 10;

    /// <summary>Largest number of flying hammers, and the seconds that they get to arrive before the popup closes.</summary>
    const int MaxIcons = 3;
    const float HammerFlightSeconds = 1.5f;

    /// <summary>Number of the current round in this visit, starting at 1.</summary>
    int count = 1;

    /// <summary>Whether the prize of this round has been paid out.</summary>
    bool isPaid;

    public void OnClaimClick()
    {
        if (isPaid) return;
        CountPlay();
        PayAndLeave(reciveHeart);
        FIRhelper.logEvent("receive_minigame3");
    }

    public void OnAdsX2Click()
    {
        if (isPaid) return;
        var round = count;
        var hammers = reciveHeart;
        RewardVideo.Watch("X2HeartFishing", this, () =>
        {
            if (round != count) PaySecondHalf(hammers);
            else if (!isPaid) PayAndLeave(2 * hammers);
        });
    }

    /// <summary>
    /// Pays the second half of a doubled prize, if the player claimed the first half before the ad's reward arrived.
    /// The unclaimed earnings of the next round stay as they are.
    /// </summary>
    static void PaySecondHalf(int hammers)
    {
        global::PimbrelMain.Manager.Instance.Add(global::PimbrelMain.HubCurrency.Hammer, hammers);
        UIController.Instance!.Changetext();
    }

    /// <summary>Pays out the hammers and starts the next round at once.</summary>
    public void OnAgainClick()
    {
        if (isPaid) return;
        CountPlay();
        Pay(reciveHeart);
        FIRhelper.logEvent("receive_minigame3");
        Game.SwitchGameState(GameState.Start);
    }

    public void HidePanel() => panelPopup.Close(Game.LeaveFromEnd);

    void PayAndLeave(int hammers)
    {
        Pay(hammers);
        After(hammers > 0 ? HammerFlightSeconds : 0, HidePanel, unscaled: true);
    }

    /// <summary>Pays out the whole prize at once; the flying icons are only visual.</summary>
    void Pay(int hammers)
    {
        isPaid = true;
        claim.Interactable = adsX2.Interactable = again.Interactable = false;
        global::PimbrelMain.UnclaimedRewards.Bank(hammers);
        if (hammers > 0)
            coinFx.PlayFx(UIController.Instance!.textheart, global::PimbrelMain.Manager.Instance.GetHeart(), HammerIcon,
                receiveHeartText.Owner, Math.Min(hammers, MaxIcons));
    }

    void CountPlay()
    {
        FIRhelper.logEvent("play_minigame3_" + (count <= MaxLoggedPlays ? count.ToString(CultureInfo.InvariantCulture) : "n"));
        count++;
    }
}
