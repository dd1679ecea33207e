namespace Fazzle;

/// <summary>
/// A cow lifts something much too heavy. Each tap gives her strength and pushes her from the side that is tapped,
/// so she must be held on the side to which she leans.
/// </summary>
public sealed class CowLifting : AbsMiniGame
{
    const float BarHeight = 5, BarWidth = 0.4f, MostDegrees = 26, UsualDegrees = 1.5f, FirstStrength = 18, WaitingDegrees = 7, WaitingPace = 2.6f;

    static readonly string[] poses = ["Idle_sit_1", "Idle_sit_2", "Idle_sit_3", "Idle_sit_4", "Idle_stand", "Lose"];

    /// <summary>The strength, and what it must reach.</summary>
    public float score = FirstStrength, scoreWin = 100;
    public RigRenderer cow = null!;

    /// <summary>Strength lost in a sixtieth of a second, and won by a tap.</summary>
    public float scoreDecrementRate, scoreIncrementRate;
    public bool startGame;

    /// <summary>Holds her on the side to which she leans, and pushes where the player taps.</summary>
    internal PushingPaw paw = null!;
    public SpriteRenderer forceBar = null!;
    public string soundName = "CowLifting";
    public int currentPercentageState = -1;

    internal float tipping, push, lurch, lurchSeconds;

    /// <summary>How far she leans; above 0 to the left.</summary>
    internal float lean;

    float untilLurch, handReach;
    TutControl? hand;

    protected override SceneObject? Hero => cow.Owner;

    float CowOnCanvas => cow.Owner.Position.X * LevelBuilding.PixelsPerUnit;

    public override void Initialize(DataMiniGame? data)
    {
        base.Initialize(data);
        untilLurch = lurchSeconds;
        hand = GuidingHand;
        if (hand != null)
        {
            hand.stays = true;
            handReach = MathF.Abs(hand.Owner.Rect!.AnchoredPosition.X - CowOnCanvas);
        }
        Show();
    }

    /// <summary>The pose for a share of the strength needed.</summary>
    public static int GetPercentageState(float percentage) => percentage < 0 ? 5 : percentage >= 1 ? 4 : (int)(percentage * 4);

    protected override void OnTap()
    {
        score += scoreIncrementRate;
        var isLeft = Pointer.X < cow.Owner.Position.X;
        paw.Push(isLeft);
        if (startGame) lean += isLeft ? -push : push;
        else Start();
        PlayClimbing("Swing", score / scoreWin);
    }

    protected override void OnUpdateLogic()
    {
        if (IsDecided) return;
        Guide();
        if (!startGame) return;
        score -= scoreDecrementRate * Time.Delta * 60;
        Lean();
        paw.Wait(lean > 0);
        Show();
        if (MathF.Abs(lean) > MostDegrees || score <= 0) Lose();
        else if (score >= scoreWin) Win();
    }

    protected override void OnWin()
    {
        EndShow();
        cow.Owner.RotateTo(0, 0.2f);
        SoundManager.Instance.PlaySFX("Yummy");
        base.OnWin();
    }

    protected override void OnLose()
    {
        EndShow();
        SoundManager.Instance.PlaySFX("bomb");
        cow.Play(poses[5], loop: true);
        // She tips until her load lies on the floor before the stage.
        cow.Owner.RotateTo(MathF.Abs(lean) > MostDegrees ? MathF.Sign(lean) * 42 : 0, 0.35f).Ease(Ease.OutBounce);
        Jolt(0.08f);
        base.OnLose();
    }

    void EndShow()
    {
        paw.Owner.MoveLocalXTo(3 * paw.Owner.LocalPosition.X, 0.25f);
        hand?.Owner.ActiveSelf = false;
        SoundManager.Instance.StopMusic();
        SoundManager.Instance.PlayMusic("BGM");
    }

    void Start()
    {
        startGame = true;
        SoundManager.Instance.StopMusic();
        SoundManager.Instance.PlayMusic(soundName);
        var isLeft = lean == 0 ? Dice.Shared.Next(2) == 0 : lean > 0;
        lean = isLeft ? UsualDegrees : -UsualDegrees;
    }

    /// <summary>A new player sees a hand that taps on the side to which she leans; before he begins she leans to both in turn.</summary>
    void Guide()
    {
        if (hand is not { Owner.IsActive: true }) return;
        if (!startGame)
        {
            lean = WaitingDegrees * MathF.Sin((float)Time.Now * WaitingPace);
            Tilt();
            paw.Wait(lean > 0);
        }
        var side = lean > 0 ? -1 : 1;
        var rect = hand.Owner.Rect!;
        rect.AnchoredPosition = rect.AnchoredPosition with { X = CowOnCanvas + side * handReach };
        hand.Owner.LocalScale = new Vector2(side, 1);
    }

    /// <summary>The further she leans, the faster she tips.</summary>
    void Lean()
    {
        lean += (lean + MathF.Sign(lean) * UsualDegrees) * tipping * Time.Delta;
        untilLurch -= Time.Delta;
        if (lurch > 0 && untilLurch <= 0)
        {
            untilLurch = lurchSeconds;
            lean += Dice.Shared.Next(2) == 0 ? lurch : -lurch;
            SoundManager.Instance.PlaySFX("Wood");
        }
        Tilt();
    }

    void Tilt() => cow.Owner.LocalRotation += (lean - cow.Owner.LocalRotation) * Math.Min(1, Time.Delta * 18);

    void Show()
    {
        var height = Math.Clamp(score / scoreWin, 0, 1) * BarHeight;
        forceBar.Size = new Vector2(BarWidth, height);
        forceBar.Owner.LocalPosition = new Vector2(0, height / 2);
        var pose = GetPercentageState(score / scoreWin);
        if (pose == currentPercentageState) return;
        currentPercentageState = pose;
        cow.Play(poses[pose], loop: true);
    }
}
