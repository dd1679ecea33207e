/// <summary>A bug that flies away when fruits merge next to it.</summary>
public sealed class BugItems : BaseItem
{
    public override void TakeDamage(int damage)
    {
        // The first hit takes one of the bug's two points. Another hit before the bug is destroyed must not count again.
        if (healthPoint < 2) return;
        base.TakeDamage(damage);
        if (healthPoint != 1) return;
        adventureMode?.CheckMission(id, ItemType.Object, 1, Owner.Position);
        Owner.Destroy();
    }

    public override void Clear() { }
}
