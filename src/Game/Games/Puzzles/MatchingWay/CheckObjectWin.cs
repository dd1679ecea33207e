namespace Fazzle;

/// <summary>Raises an event when its object reaches the goal.</summary>
public sealed class CheckObjectWin : Component
{
    public event Action? onWin;

    protected override void OnTriggerBegin(Contact contact)
    {
        if (contact.OtherObject.Name == "Win") onWin?.Invoke();
    }
}
