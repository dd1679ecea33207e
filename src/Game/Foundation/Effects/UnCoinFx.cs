/// <summary>
/// Jumps icons from the counter of their kind to what is bought or built, also while the game is paused.
/// It is decoration: charge the whole price first.
/// </summary>
public partial class UnCoinFx : SceneSingleton<UnCoinFx>
{
    /// <summary>Seconds after which the button and the target answer the first icon; each later one is a little quicker.</summary>
    public float moveTime = 0.5f;

    /// <summary>One picture a kind of price.</summary>
    public List<Sprite> icons = [];

    /// <summary>Where the icons of each kind leave from.</summary>
    public List<SceneObject> startPos = [];

    /// <summary>Dust where an icon lands.</summary>
    public Particles? landParticles;

    /// <summary>
    /// Flies as many icons as asked, at most as many as the effect holds. <paramref name="callBack"/> runs exactly once in every
    /// case: after the last landing, at once when none can fly, or when the effect is switched off.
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
            Rest(spending.Button);
            Rest(spending.Target);
            spending.Ended?.Invoke();
        }
    }
}
