/// <summary>A short notice that rises, fades and goes by itself.</summary>
public class UiNotifyPopup : PopupUI
{
    const float Seconds = 1.5f, Rise = 20;

    public Group notify = null!;
    public Label text = null!;

    public void SetContent(string textKey) => text.Say(textKey);

    public override void Show(Action? onClose)
    {
        base.Show(onClose);
        notify.Owner.MoveLocalYTo(notify.Owner.LocalPosition.Y + Rise, Seconds).Ease(Ease.OutQuad).Id(this);
        Tweening.Value(1, 0, Seconds, alpha => notify.Alpha = alpha, notify).Ease(Ease.InQuint).Id(this).OnDone(Hide);
    }
}
