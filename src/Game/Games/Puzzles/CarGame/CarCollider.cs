namespace Fazzle;

/// <summary>Tells when a car touches another.</summary>
public sealed class CarCollider : Component
{
    public event Action? onLose;

    protected override void OnTriggerBegin(Contact contact) => onLose?.Invoke();
}
