using System.Collections;
using duzero.sdk;

namespace Fishing;

/// <summary>The panel of the fishing phase: the time left and the boosters.</summary>
public sealed class UIFishing : Component
{
    const int FinalSeconds = 3;
    const float GiftTop = -0.5f, GiftBottom = -3.5f;
    const int BoosterSeconds = 20;

    static readonly Vector2 textOffset = new(0, -155);

    public required Label timerText, powerNum, timeNum;
    public required Button boosterPower, boosterTime;
    public required Button plusPower, plusTime;
    public required UIBuyBooster uiBuyBooster;
    public required ItemKind gift;

    /// <summary>Length of the fishing phase, in seconds.</summary>
    public int initTime = 45;

    /// <summary>Number of seconds left when the gift appears.</summary>
    public int timeRespawn = 20;

    Routine? timeCount;
    AudioSource? timeOver;
    bool isPause;

    /// <summary>Number of seconds left.</summary>
    public int timer { get; private set; }

    /// <summary>Whether the gift is still to come.</summary>
    public bool isHaveGift { get; private set; } = true;

    static GameManager Game => GameManager.Instance!;

    protected override void OnCreate()
    {
        boosterPower.Clicked += OnBoosterPowerClick;
        boosterTime.Clicked += OnBoosterTimeClick;
        plusPower.Clicked += () => uiBuyBooster.Initialize(BoosterType.FishingPower);
        plusTime.Clicked += () => uiBuyBooster.Initialize(BoosterType.FishingTime);
    }

    protected override void OnStart()
    {
        Game.pause += TimePause;
        Game.unPause += TimeUnPause;
    }

    protected override void OnDestroy()
    {
        if (GameManager.Instance is not { } game) return;
        game.pause -= TimePause;
        game.unPause -= TimeUnPause;
    }

    public void TimePause() => isPause = true;
    public void TimeUnPause() => isPause = false;

    public void Initialize()
    {
        isHaveGift = true;
        timer = initTime;
        uiBuyBooster.Owner.ActiveSelf = false;
        Owner.ActiveSelf = true;
        InteractableBtn();
        timeCount = Run(CountDown());
        UpadteUI();
    }

    public void Clear()
    {
        timeCount?.Stop();
        Owner.ActiveSelf = false;
        uiBuyBooster.Owner.ActiveSelf = false;
    }

    public void UpadteUI()
    {
        ShowTime();
        ShowStock(powerNum, plusPower, BoosterType.FishingPower);
        ShowStock(timeNum, plusTime, BoosterType.FishingTime);
    }

    public void InteractableBtn()
    {
        boosterPower.Interactable = true;
        boosterTime.Interactable = true;
    }

    public void UnInteractableBtn()
    {
        boosterPower.Interactable = false;
        boosterTime.Interactable = false;
    }

    IEnumerator CountDown()
    {
        var elapsed = 0f;
        while (true)
        {
            ShowTime();
            if (timer < 1) break;
            while (elapsed < 1)
            {
                yield return Wait.Frame;
                if (!isPause) elapsed += Time.Delta;
            }

            // Time left over from the last frame counts towards the next second.
            elapsed--;
            timer--;
            if (timer == FinalSeconds) timeOver = SoundManager.Instance.PlaySFX("Clock");
            if (timer <= FinalSeconds) AnimateTimerText();
            if (isHaveGift && timer == timeRespawn) SpawnGift();
        }
        Game.SwitchGameState(GameState.SlashFish);
    }

    void SpawnGift()
    {
        isHaveGift = false;
        AquariumControler.Instance!.SpawnDrifting(gift, GiftTop, GiftBottom);
    }

    public void AnimateTimerText()
    {
        var text = timerText.Owner;
        Tweens.Kill(text);
        text.LocalScale = Vector2.One;
        text.ScaleTo(1.5f, 0.5f).Loops(2, LoopKind.Yoyo);
        Tweening.Color(Palette.Plum, new Color(1, 0, 0), 0.5f, color => timerText.Tint = color, text).Loops(2, LoopKind.Yoyo);
    }

    void ShowTime() => timerText.SetValue(timer);

    static void ShowStock(Label number, Button plus, BoosterType type)
    {
        var stock = StockOf(type).quantity;
        number.SetValue(stock);
        number.Owner.Parent!.ActiveSelf = stock > 0;
        plus.Owner.ActiveSelf = stock < 1;
    }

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
