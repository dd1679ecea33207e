/// <summary>A preset animation for a button, an image or a text: a shake on every tap, scaling to full size, or endless rotation.</summary>
public sealed class UIDOFX : Component
{
    public UIType typeUi;
    public DOType typeDo;

    public Button? Btn { get; private set; }
    public Image? Img { get; private set; }
    public Label? Txt { get; private set; }

    protected override void OnEnable()
    {
        switch (typeUi)
        {
            case UIType.Button: Btn = Owner.GetOrAdd<Button>(); break;
            case UIType.Image: Img = Owner.GetOrAdd<Image>(); break;
            case UIType.Text: Txt = Owner.GetOrAdd<Label>(); break;
        }
        switch (typeDo)
        {
            case DOType.Shake when Btn != null: Btn.Clicked += Shake; break;
            case DOType.Scale: Owner.ScaleTo(1, 0.1f).Id(this); break;
            case DOType.Rotate: Owner.Spin(3).Unscaled().Id(this); break;
        }
    }

    protected override void OnDisable()
    {
        Btn?.Clicked -= Shake;
        Tweens.Kill(this, complete: true);
    }

    void Shake()
    {
        Tweens.Kill(this, complete: true);
        Owner.Shake(0.6f, 10).Id(this);
        new Sequence(Owner)
            .Append(Owner.RotateTo(10, 0.1f)).Append(Owner.RotateTo(-10, 0.2f)).Append(Owner.RotateTo(5, 0.15f))
            .Append(Owner.RotateTo(-5, 0.1f)).Append(Owner.RotateTo(0, 0.05f)).Id(this);
    }
}
