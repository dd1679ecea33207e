namespace Fazzle;

/// <summary>An arrow that pins the apple it hits to the board.</summary>
public sealed class Arrow : Component
{
    const float SecondsToBoard = 0.1f;

    /// <summary>Where the arrow pins the apple.</summary>
    public required SceneObject treeWinPos;

    /// <summary>How much higher than the arrow the apple was when it was hit.</summary>
    internal float hitOffset;

    public event Action? hit;

    protected override void OnTriggerBegin(Contact contact)
    {
        var apple = contact.OtherObject;
        if (apple.Name != "Apple" || apple.Parent == Owner) return;
        apple.Get<Body>().Simulated = false;
        hitOffset = apple.Position.Y - Owner.Position.Y;
        apple.SetParent(Owner);
        apple.LocalPosition = Vector2.Zero;
        Get<BoxCollider>().IsOn = false;
        Tweens.Kill(Owner);
        Owner.MoveTo(treeWinPos.Position, SecondsToBoard).Ease(Ease.OutBounce);
        hit?.Invoke();
    }
}
