namespace Fazzle;

/// <summary>An arrow that takes the apple it meets along to the board.</summary>
public sealed class Arrow : Component
{
    const float SecondsToBoard = 0.1f;

    public event Action? hit;

    /// <summary>Where it pins the apple.</summary>
    public SceneObject treeWinPos = null!;

    protected override void OnTriggerBegin(Contact contact)
    {
        var apple = contact.OtherObject;
        if (apple.Name != "Apple" || apple.Parent == Owner) return;
        apple.Get<Body>()!.Simulated = false;
        apple.SetParent(Owner);
        apple.LocalPosition = Vector2.Zero;
        Get<BoxCollider>()!.IsOn = false;
        Tweens.Kill(Owner);
        Owner.MoveTo(treeWinPos.Position, SecondsToBoard).Ease(Ease.OutBounce);
        hit?.Invoke();
    }
}
