using MergeBoard;

/// <summary>A box that breaks when fruits merge next to it. The tin box loses its cover first.</summary>
public sealed class BoxItem : BaseItem
{
    /// <summary>The burst that plays when the box is hit.</summary>
    public string particleSystem = BurstLayout.Wood;

    /// <summary>Cover of the tin box, removed by the first hit.</summary>
    public SceneObject? cover;

    public override void TakeDamage(int damage)
    {
        if (IsBroken) return;
        AudioManager.Instance?.PlayOneShot("Box");
        adventureMode?.bursts.Play(healthPoint > 1 ? BurstLayout.Tin : particleSystem, Owner.Position);
        healthPoint -= damage;
        if (!IsBroken)
        {
            Uncover();
            return;
        }
        DestroyObject();
        adventureMode?.CheckMission(id, ItemType.Object, 1, Owner.Position);
    }

    public override void Clear() { }

    void Uncover()
    {
        cover?.Destroy();
        Owner.PunchScale(0.12f, 0.3f, 3);
    }
}
