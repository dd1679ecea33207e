using duzero.sdk;

namespace Fishing;

public sealed partial class UIFishing
{
    const int BoosterSeconds = 20;

    static readonly Vector2 textOffset = new(0, -155);

    public void OnBoosterPowerClick()
    {
        if (StockOf(BoosterType.FishingPower).quantity < 1) uiBuyBooster.Initialize(BoosterType.FishingPower);
        else UsePowerBooster();
        UpadteUI();
    }

    public void OnBoosterTimeClick()
    {
        if (StockOf(BoosterType.FishingTime).quantity < 1) uiBuyBooster.Initialize(BoosterType.FishingTime);
        else UseTimeBooster();
        UpadteUI();
    }

    public void UsePowerBooster()
    {
        HookController.Instance!.OnPowerUse();
        Game.minigame.UserItemInMiniGame();
        FIRhelper.logEvent("use_booster_minigame3_booster_power");
        Log.Info("Use Power");
    }

    public void UseTimeBooster()
    {
        StockOf(BoosterType.FishingTime).quantity--;
        Game.minigame.UserItemInMiniGame();
        SoundManager.Instance.StopSFX(timeOver);
        timeOver = null;
        timer += BoosterSeconds;
        Log.Info("Use Time");
        PointPoolController.Instance!.CreatePopup(Canvas.ToScreen(timerText.Owner.Position + textOffset),
            LocalisedText.Phrase("fishing_seconds_x", BoosterSeconds));
        FIRhelper.logEvent("use_booster_minigame3_booster_time");
    }

    static global::PimbrelMain.Item StockOf(BoosterType type) => Game.minigame.items[(int)type];
}
