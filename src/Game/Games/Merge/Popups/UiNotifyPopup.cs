/// <summary>A short notice that rises, fades out and closes by itself.</summary>
public sealed class UiNotifyPopup : PopupUI
{
    const float Duration = 1.5f, RiseHeight = 20;

    public required Group notify;
    public required Label text;

    public void SetContent(string textKey) => text.SetTextByKey(textKey);

    public override void Show(Action? onClose)
    {
        base.Show(onClose);
        notify.Owner.MoveLocalYTo(notify.Owner.LocalPosition.Y + RiseHeight, Duration).Ease(Ease.OutQuad).Id(this);
        Tweening.Value(1, 0, Duration, alpha => notify.Alpha = alpha, notify).Ease(Ease.InQuint).Id(this).OnDone(Hide);
    }
}
