using duzero.sdk;

/// <summary>Asks for one to five stars; happy players are led to the store's review.</summary>
public sealed class PopupRateCtl : Component
{
    public const string KeyRated = "is_show_rate";

    const int MinReviewStars = 4;

    /// <summary>The lit stars.</summary>
    public SceneObject[] stars = [];

    public required Button star1, star2, star3, star4, star5;
    public required Button Rate, Close;

    public int countStar { get; private set; }

    protected override void OnCreate()
    {
        Button[] buttons = [star1, star2, star3, star4, star5];
        for (var i = 0; i < buttons.Length; i++)
        {
            var count = i + 1;
            buttons[i].Clicked += () => onclickStar(count);
        }
        Rate.Clicked += onClickRate;
        Close.Clicked += onClose;
    }

    protected override void OnEnable() => onclickStar(0);

    public void onclickStar(int count)
    {
        countStar = count;
        for (var i = 0; i < stars.Length; i++)
        {
            var isLit = i < count;
            if (stars[i].ActiveSelf == isLit) continue;
            stars[i].ActiveSelf = isLit;
            stars[i].LocalScale = Vector2.One * 0.4f;
            stars[i].ScaleTo(1, 0.3f).Delay(i * 0.04f).Ease(Ease.OutBack).Unscaled();
        }
    }

    public void onClickRate()
    {
        if (countStar > 0) FIRhelper.logEvent("game_rate_" + countStar);
        if (countStar >= MinReviewStars) GameHelper.Instance?.rate();
        Prefs.SetBool(KeyRated, true);
        Owner.ActiveSelf = false;
    }

    public void onClose() => Owner.ActiveSelf = false;
}
