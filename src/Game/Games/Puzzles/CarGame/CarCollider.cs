namespace Fazzle;

/// <summary>Raises an event when its car touches another.</summary>
public sealed class CarCollider : Component
{
    public event Action<Vector2>? onLose;

    protected override void OnTriggerBegin(Contact contact) => onLose?.Invoke((Owner.Position + contact.OtherObject.Position) / 2);
}
