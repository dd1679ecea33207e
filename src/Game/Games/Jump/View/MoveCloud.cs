namespace PimbrelJump;

/// <summary>Lets a cloud drift across the view.</summary>
public sealed class MoveCloud : Component
{
    public SceneObject point_1 = null!, point_2 = null!, cloud = null!;
    public float timeMove = 2;

    public void CloundMove()
    {
        cloud.ActiveSelf = true;
        cloud.Position = point_1.Position;
        cloud.MoveTo(point_2.Position, timeMove).Ease(Ease.OutQuad).OnDone(() => cloud.ActiveSelf = false);
    }
}
