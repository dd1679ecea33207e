using System.Globalization;
using duzero.sdk;
using Hub;
using PimbrelMain;

namespace Pimbrel;

/// <summary>The daily gift: tickets once a calendar day, twice as many for a video.</summary>
public sealed class UIDaily : Component
{
    /// <summary>Key of the hint that is shown until the player has followed it or claimed a daily gift.</summary>
    public const string HintKey = "dailygift_0";

    /// <summary>Whether a claim is being animated: the popup stays open until the first ticket has landed.</summary>
    public static bool IsClaim;

    public required Button claimButton, claimButtonX2;
    public required DataDaily dataDaily;

    /// <summary>The cards of the days, starting with day 1.</summary>
    public required List<DailyClaim> dailyClaims;

    /// <summary>Shown once today's gift was claimed.</summary>
    public required SceneObject tomorrow;

    /// <summary>Called after a claim without a video.</summary>
    public Action? _callGameUI;

    /// <summary>Multiplier of the last claim: 2 for a video, otherwise 1.</summary>
    int lastMultiplier;

    static UIDaily() => Statics.OnReset(static () => IsClaim = false);

    /// <summary>Whether a gift can be claimed: today's, or that of a new day that wasn't seen yet.</summary>
    public bool CanClaim => !dataDaily.IsSeen(Time.LocalNow) || !dataDaily.Today.ISUnlocked;

    /// <summary>Opens the popup on a new day.</summary>
    public void CheckDay()
    {
        var today = Time.LocalNow;
        if (dataDaily.IsSeen(today)) return;
        // New players first see the gift during their first day, when their timed rewards have already begun: don't restart those.
        var isFirst = dataDaily.DAYREAL == 0 && LogEventManager.ActiveDay < 1;
        Prefs.Atomically(() =>
        {
            dataDaily.Advance();
            dataDaily.MarkSeen(today);
            if (isFirst || PimbrelMain.UIManager.Instance?.listenRewardTime is not { } timed) return;
            timed.OpenOneDay = false;
            timed.SetUpDataNew();
        });
        CheckClaim();
        HomeUI.Instance?.OpenPopupDaily();
    }

    /// <summary>Updates the cards. All days before the current one count as claimed.</summary>
    public void CheckClaim()
    {
        for (var i = 0; i < dailyClaims.Count && i < dataDaily.daily.Count; i++)
        {
            var card = dailyClaims[i];
            var day = dataDaily.daily[i];
            if (i < dataDaily.DAYGAME - 1) day.ISUnlocked = true;
            card.Show(i + 1, day.ticket, isToday: i == dataDaily.DAYGAME - 1, day.ISUnlocked);
        }
        UnlockButton();
    }

    /// <summary>Shows the claim buttons, or a note about tomorrow once today's gift was claimed.</summary>
    public void UnlockButton()
    {
        var canClaim = !dataDaily.Today.ISUnlocked;
        claimButton.Owner.ActiveSelf = canClaim;
        claimButtonX2.Owner.ActiveSelf = canClaim;
        tomorrow.ActiveSelf = !canClaim;
        HomeUI.Instance?.HandleGiftNotify();
    }

    public void ClaimReward()
    {
        SoundManager.Instance.PlaySFX("Click");
        if (Pay(1, "claim_daily_day_")) _callGameUI?.Invoke();
    }

    public void ClaimRewardX2()
    {
        SoundManager.Instance.PlaySFX("Click");
        var gift = dataDaily.Today;
        var card = dailyClaims[dataDaily.DAYGAME - 1];
        RewardVideo.Watch("Daily", () =>
        {
            if (Pay(2, "claim_reward_daily_day_") || lastMultiplier == 2) return;
            // The video's reward came late, after a plain claim: pay the second half.
            lastMultiplier = 2;
            Manager.Instance.Add(HubCurrency.Ticket, gift.ticket);
            HearTicker.Instance?.FlyReward(HubCurrency.Ticket, gift.ticket, card.fx);
        });
    }

    protected override void OnStart()
    {
        dataDaily.ClampDay();
        claimButton.Clicked = ClaimReward;
        claimButtonX2.Clicked = ClaimRewardX2;
        IsClaim = false;
        CheckClaim();
        CheckDay();
    }

    protected override void OnFrame() => CheckDay();

    /// <summary>
    /// Banks the whole gift before its icons fly, so that nothing is lost if the game is closed during the flight.
    /// Returns false if the gift was already claimed.
    /// </summary>
    bool Pay(int multiplier, string eventName)
    {
        var gift = dataDaily.Today;
        if (gift.ISUnlocked) return false;

        var day = dataDaily.DAYGAME;
        var card = dailyClaims[day - 1];
        var tickets = gift.ticket * multiplier;
        Prefs.Atomically(() =>
        {
            Manager.Instance.Add(HubCurrency.Ticket, tickets);
            gift.ISUnlocked = true;
            UITutorial.CompleteTutorial(HintKey);
        });

        lastMultiplier = multiplier;
        UnlockButton();
        card.Stamp();
        IsClaim = HearTicker.Instance != null;
        HearTicker.Instance?.FlyReward(HubCurrency.Ticket, tickets, card.fx, static _ => IsClaim = false);
        FIRhelper.logEvent(string.Create(CultureInfo.InvariantCulture, $"{eventName}{day}"));
        return true;
    }

    /// <summary>The card of a day.</summary>
    public sealed class DailyClaim
    {
        static readonly Color upcomingTint = new(0.92f, 0.9f, 0.94f);

        /// <summary>Overlay of a claimed day.</summary>
        public required SceneObject reward;

        /// <summary>The mark on that overlay.</summary>
        public required SceneObject mark;

        /// <summary>Overlay of the current day.</summary>
        public required SceneObject outline;
        public required Image image2;
        public required Label day, ticket;

        /// <summary>Where the tickets fly from.</summary>
        public required SceneObject fx;

        public void Show(int number, int tickets, bool isToday, bool isClaimed)
        {
            reward.ActiveSelf = isClaimed;
            outline.ActiveSelf = isToday && !isClaimed;
            image2.Tint = isToday || isClaimed ? Color.White : upcomingTint;
            day.SetTextByKey("daily_day_x", number);
            ticket.SetValue($"X{tickets}");
        }

        /// <summary>Stamps the claimed mark on the card.</summary>
        public void Stamp()
        {
            outline.ActiveSelf = false;
            reward.ActiveSelf = true;
            mark.LocalScale = new Vector2(2.2f);
            mark.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Unscaled();
        }
    }
}
