/// <summary>
/// Flies icons from the matching counter to what is bought or built, even while the game is paused.
/// This is only visual: charge the whole price first.
/// </summary>
public partial class UnCoinFx : SceneSingleton<UnCoinFx>
{
    /// <summary>Seconds until the button and the target pulse for an icon; a little less for each further icon.</summary>
    public float moveTime = 0.5f;

    /// <summary>One icon for each kind of price.</summary>
    public List<Sprite> icons = [];

    /// <summary>The counter of each kind, from which its icons leave.</summary>
    public List<SceneObject> startPos = [];

    /// <summary>Particles where an icon lands.</summary>
    public Particles? landParticles;

    /// <summary>
    /// Flies <paramref name="coinCount"/> icons, or as many as are available. <paramref name="callBack"/> runs exactly once:
    /// after the last landing, at once if no icon can fly, or when the effect is disabled.
    /// </summary>
    public void PlayFx(Action? callBack, int idx, SceneObject? transButton, SceneObject? PosTarget, SceneObject PosEnd, int coinCount)
    {
        if (!IsLive)
        {
            callBack?.Invoke();
            return;
        }
        var spending = new Spending(callBack, PosEnd, transButton, PosTarget);
        spendings.Add(spending);
        Run(Fly(spending, idx, coinCount));
    }

    protected override void OnDisable()
    {
        Tweens.Kill(this);
        flyingIcons?.HideAll();
        var unfinished = spendings.ToArray();
        spendings.Clear();
        foreach (var spending in unfinished)
        {
            ResetScale(spending.Button);
            ResetScale(spending.Target);
            spending.Ended?.Invoke();
        }
    }
}
