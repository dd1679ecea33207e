namespace PimbrelJump;

/// <summary>A stone that flies across the tower. Throwing it stops the spawning of slices.</summary>
public sealed class Stone : Component
{
    public void MoveToTarget(Vector2 target, float time, float timeEnd)
    {
        GameManager.Instance!.IsStart = false;
        Owner.MoveLocalTo(target, time).Ease(Ease.Linear);
    }
}
