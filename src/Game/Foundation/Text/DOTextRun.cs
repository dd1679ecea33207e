using System.Globalization;

/// <summary>A number that counts up when it appears, and can briefly grow at the end.</summary>
public sealed class DOTextRun : Component
{
    const float ScaleTime = 0.5f;

    /// <summary>Defaults to the label of the component's own object.</summary>
    public Label? _tx;
    public float duration = 1, delayCall;

    /// <summary>Whether the number grows to <see cref="valueScale"/> and back at the end.</summary>
    public bool isScaleEnd = true;
    public float valueScale = 2;
    public float value1, value2;

    /// <summary>Colour of the number as "#RRGGBB", or "" for the label's own colour.</summary>
    public string color = "";

    /// <summary>Text before the number.</summary>
    public string strPre = "";

    /// <summary>Text after the number.</summary>
    public string strAf = "";
    public bool isPlayAnim = true;

    public void Init(float value1, float value2, string color = "", string strPre = "", string strAf = "", float timeRun = -1,
        bool isPlayAnim = true)
    {
        this.value1 = value1;
        this.value2 = value2;
        this.color = color;
        this.strPre = strPre;
        this.strAf = strAf;
        this.isPlayAnim = isPlayAnim;
        if (timeRun != -1) duration = timeRun;
    }

    protected override void OnEnable()
    {
        killTween();
        _tx ??= GetOrNull<Label>();
        if (!isPlayAnim)
        {
            Write(value2);
            return;
        }
        Tweening.Value(value1, value2, duration, Write, this).Delay(delayCall).OnDone(Grow);
    }

    protected override void OnDisable() => killTween();

    public void killTween() => Tweens.Kill(this);

    void Grow()
    {
        if (!isScaleEnd) return;
        var text = _tx!.Owner;
        text.ScaleTo(valueScale, ScaleTime).Id(this).OnDone(() => text.ScaleTo(1, ScaleTime).Id(this));
    }

    void Write(float value)
    {
        if (value1 == MathF.Floor(value1) && value2 == MathF.Floor(value2)) value = MathF.Round(value);
        var number = MathF.Round(value, 2) == 0 ? "0" : value.ToString(".##", CultureInfo.InvariantCulture);
        _tx!.Text = color == "" ? strPre + number + strAf : $"{strPre}<color={color}>{number}</color> {strAf}";
    }
}
