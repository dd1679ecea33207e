using System.Collections;

namespace Fishing;

/// <summary>
/// The blade, which follows the finger. It cuts along its whole path since the last frame, so that a fast swipe misses nothing.
/// </summary>
public sealed class BladeController : Component
{
    /// <summary>Length, in reference pixels, below which a move is ignored as jitter.</summary>
    const float MinStrokeLength = 12;

    /// <summary>Increase in pitch for each further fish of a combo.</summary>
    public const float PitchStep = 0.12f;

    const int MinCombo = 3;
    const float PointsOffset = 66, PointsDelay = 0.05f;

    static readonly List<Collider> touched = [];

    public required Trail sliceTrail;

    /// <summary>Speed that the blade adds to the pieces of a cut item, in units a second.</summary>
    public float sliceForce = 1.5f;

    /// <summary>Lowest speed at which the blade cuts, in units a second.</summary>
    public float minSliceVelocity = 0.01f;

    public float width = 0.12f;

    /// <summary>Seconds without a cut after which a combo ends.</summary>
    public float maxComboTime = 0.4f;
    public int comboCount;

    /// <summary>Start of the current stroke, in reference pixels.</summary>
    Vector2 strokeStart;

    /// <summary>Current end of the stroke, in reference pixels.</summary>
    Vector2 strokeEnd;

    double lastSliceTime = double.NegativeInfinity;
    Vector2 lastSlicePos;

    /// <summary>Number of strokes so far. A new one begins whenever the finger comes down or turns back.</summary>
    public int StrokeCount { get; private set; }

    /// <summary>The blade's latest movement, in units.</summary>
    public Vector2 direction { get; private set; }
    public bool slicing { get; private set; }

    static GameManager Game => GameManager.Instance!;

    protected override void OnStart() => Game.slashEvent += BladeActive;

    protected override void OnDestroy()
    {
        if (GameManager.Instance is { } game) game.slashEvent -= BladeActive;
    }

    protected override void OnDisable() => StopSlice();

    public void BladeActive() => Run(Follow());

    IEnumerator Follow()
    {
        while (Game.gameState == GameState.SlashFish)
        {
            if (Input.Touches.Count > 0 && MainLoop.PausedWorld == null) FollowFinger(Input.Touches[^1]);
            if (Time.Now - lastSliceTime > maxComboTime) HandleEndCombo();
            yield return Wait.Frame;
        }
        StopSlice();
    }

    void FollowFinger(Touch finger)
    {
        var worldPosition = Camera.Main!.ToWorld(finger.Screen);
        var canvasPosition = Canvas.FromScreen(finger.Screen);
        // When the newer of two fingers is lifted, the older one takes over with a new stroke.
        if (finger.Phase == TouchPhase.Began || !slicing)
        {
            BeginStroke(canvasPosition, canvasPosition);
            StartSlice(worldPosition);
        }
        else
        {
            ContinueStroke(canvasPosition);
            ContinueSlice(worldPosition, finger.Delta != Vector2.Zero);
        }
        if (finger.Phase == TouchPhase.Ended) StopSlice();
    }

    void BeginStroke(Vector2 start, Vector2 end)
    {
        strokeStart = start;
        strokeEnd = end;
        StrokeCount++;
    }

    void ContinueStroke(Vector2 position)
    {
        var path = strokeEnd - strokeStart;
        var move = position - strokeEnd;
        var turnsBack = path.Length() >= MinStrokeLength && Vector2.Dot(path, move) < 0;
        // At high frame rates each move is short. The end stays where it is until the way back is long enough.
        if (!turnsBack) strokeEnd = position;
        else if (move.Length() >= MinStrokeLength) BeginStroke(strokeEnd, position);
    }

    public void StartSlice(Vector2 position)
    {
        Owner.Position = position;
        sliceTrail.IsOn = true;
        slicing = true;
        sliceTrail.Clear();
    }

    /// <summary>Moves the blade, cutting along its path. A resting finger cuts nothing, even while the camera moves.</summary>
    public void ContinueSlice(Vector2 position, bool hasMoved)
    {
        var from = Owner.Position;
        Owner.Position = position;
        if (!hasMoved || Vector2.Distance(from, position) <= minSliceVelocity * Time.UnscaledDelta) return;
        direction = position - from;
        Cut(from, position);
    }

    public void StopSlice()
    {
        sliceTrail.IsOn = false;
        slicing = false;
        HandleEndCombo();
    }

    void Cut(Vector2 from, Vector2 to)
    {
        var path = to - from;
        Physics.InBox((from + to) / 2, new Vector2(path.Length() + width, width), Angles.Of(path), touched);
        foreach (var collider in touched) collider.GetOrNull<SlashItemController>()?.HandleCut(this);
    }

    /// <summary>Adds a fish to the combo: those cut in quick succession, which pay when it ends.</summary>
    public void HandleCombo()
    {
        comboCount++;
        lastSlicePos = Camera.Main!.ToScreen(Owner.Position);
        lastSliceTime = Time.Now;
    }

    public void HandleEndCombo()
    {
        var count = comboCount;
        comboCount = 0;
        if (count < MinCombo) return;
        var (color, points) = RewardFor(count);
        var position = lastSlicePos;
        PointPoolController.Instance!.CreateTextPopup(position, LocalisedText.Phrase("fishing_combo_x", count), color);
        SoundManager.Instance.PlaySFX("Combo");
        Tweening.Call(PointsDelay, () =>
        {
            UISlash.Instance!.UpdateScore(points);
            PointPoolController.Instance!.CreatePointPopup(position - new Vector2(0, PointsOffset), points, color);
        }, Owner).Unscaled();
    }

    public void ResetCombo() => comboCount = 0;

    static (Color, int) RewardFor(int count) => count switch
    {
        3 => (new Color(1, 0.92156863f, 0.015686275f), 50),
        4 => (Color.Bytes(255, 100, 0), 100),
        _ => (new Color(1, 0, 0), 40 * count),
    };
}
