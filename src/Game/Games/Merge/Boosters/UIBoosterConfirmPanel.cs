/// <summary>Asks before a booster is used.</summary>
public sealed class UIBoosterConfirmPanel : Component
{
    public required Label decsText;
    public required Button yesButton, noButton;

    Action<bool>? callBack;

    public void Active(string textKey, Action<bool> callBack)
    {
        decsText.SetTextByKey(textKey);
        this.callBack = callBack;
        yesButton.Clicked = Confirm;
        noButton.Clicked = Deny;
        Owner.ActiveSelf = true;
        Owner.MoveToFront();
    }

    public void Confirm() => Answer(true);
    public void Deny() => Answer(false);

    void Answer(bool isConfirmed)
    {
        var answerCallback = callBack;
        callBack = null;
        Owner.ActiveSelf = false;
        answerCallback?.Invoke(isConfirmed);
    }
}
