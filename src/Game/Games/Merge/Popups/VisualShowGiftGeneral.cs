/// <summary>Shows rewards side by side. Each pops up and counts up to its amount.</summary>
public sealed class VisualShowGiftGeneral : AbsVisualShowGift
{
    const float Pause = 0.5f, PopTime = 0.3f, CountTime = 0.5f, PunchDelay = 0.7f, PunchTime = 0.4f;

    /// <summary>Cloned for each reward.</summary>
    public required ResUI resUI;
    public required SceneObject holder;
    public required Button btnClose;

    readonly List<ResUI> listResUI = [];
    Action? onClose;

    public override bool CanVisual(ETypeReceiveGiftt typeReceiveGiftt) => true;

    public override void Show(Action onClose, DataResource[] gifts)
    {
        this.onClose = onClose;
        Owner.ActiveSelf = true;
        After(Pause, ShowGifts, unscaled: true);

        void ShowGifts() =>
            master.MasterHelper.InitListObj(gifts, resUI, listResUI, holder, (row, index) => Present(row, gifts[index]));
    }

    public override void Hide()
    {
        Owner.ActiveSelf = false;
        var closeCallback = onClose;
        onClose = null;
        closeCallback?.Invoke();
    }

    protected override void OnStart()
    {
        resUI.Owner.ActiveSelf = false;
        // Hide the rewards only after the window has gone, or it would close empty.
        btnClose.Clicked = () => Owner.FindAbove<PopupRoot>()!.Close(Hide);
    }

    protected override void OnDisable() => Tweens.Kill(this);

    void Present(ResUI row, DataResource gift)
    {
        row.Owner.ActiveSelf = true;
        row.Init(gift);
        row.Owner.LocalScale = Vector2.Zero;
        var pop = new Sequence(this).Insert(0, row.Owner.ScaleTo(1, PopTime).Ease(Ease.OutBack));
        var visual = row.GetVisual();
        var text = visual?.TextValue;
        if (visual == null || text == null) return;
        text.Owner.LocalScale = Vector2.Zero;
        visual.VisualTextAmount(0);
        pop.CallAt(PopTime, () => text.Owner.LocalScale = Vector2.One)
            .Insert(PopTime, Tweening.Count(0, gift.amount, CountTime, visual.VisualTextAmount, text))
            .Insert(PunchDelay, text.Owner.PunchScale(0.5f, PunchTime, 1));
    }
}
