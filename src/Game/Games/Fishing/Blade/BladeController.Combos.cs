namespace Fishing;

// Fish that are cut in quick succession make a combo, which pays when it ends.
public sealed partial class BladeController
{
    /// <summary>Increase in pitch for each further fish of a combo.</summary>
    public const float PitchStep = 0.12f;

    const int MinCombo = 3;
    const float PointsOffset = 66, PointsDelay = 0.05f;

    /// <summary>Seconds without a cut after which a combo ends.</summary>
    public float maxComboTime = 0.4f;
    public int comboCount;

    double lastSliceTime = double.NegativeInfinity;
    Vector2 lastSlicePos;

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
