namespace Fazzle;

/// <summary>A zone that no ball may reach.</summary>
public sealed class CheckLose : Component
{
    public event Action<SceneObject>? onLose;

    protected override void OnTriggerBegin(Contact contact)
    {
        if (contact.Other.Body is { Kind: BodyKind.Dynamic } ball) onLose?.Invoke(ball.Owner);
    }
}
