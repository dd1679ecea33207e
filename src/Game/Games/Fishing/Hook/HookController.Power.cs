using System.Collections;

namespace Fishing;

public sealed partial class HookController
{
    const float PowerSeconds = 10, PowerReach = 1.8f, PowerFlight = 1.6f;

    static readonly Vector2 powerTextPlace = new(-1, 1);

    /// <summary>Makes the reel fast for a while and takes one booster from the stock; while it is fast already nothing happens.</summary>
    public void OnPowerUse()
    {
        if (isPowerUp) return;
        PointPoolController.Instance!.CreatePopup(Camera.Main!.ToScreen(pimb.Position + powerTextPlace), LocalisedText.Phrase("fishing_power"));
        Game.minigame.items[(int)BoosterType.FishingPower].quantity--;
        ShowPower(true);
        if (isReturning) SetHookReturn();
        Run(SpendPower());
    }

    void ShowPower(bool isOn) => FXPower.ActiveSelf = hookGlow.ActiveSelf = isPowerUp = isOn;

    /// <summary>Fish can't resist a glowing hook.</summary>
    void DrawIn()
    {
        var swimming = AquariumControler.Instance!.Swimming;
        for (var i = swimming.Count - 1; i >= 0; i--)
            if (swimming[i].Owner.Tag != Tags.Trash && Vector2.Distance(swimming[i].Root.Position, itemHolder.Position) < PowerReach)
                Take(swimming[i]);
    }

    IEnumerator SpendPower()
    {
        for (var left = PowerSeconds; left > 0; left -= isPause ? 0 : Time.Delta) yield return Wait.Frame;
        ShowPower(false);
    }
}
