using MergeBoard;

/// <summary>A shell of ice around a fruit or an object, which is freed when the ice breaks.</summary>
public sealed class Ice : BaseItem
{
    /// <summary>The fruit or object inside.</summary>
    public SceneObject? inIceObj;

    public void Enclose(SceneObject obj)
    {
        inIceObj = obj;
        obj.Parent = Owner;
        obj.LocalPosition = Vector2.Zero;
    }

    public override void TakeDamage(int damage)
    {
        adventureMode?.bursts.Play(BurstLayout.Ice, Owner.Position, Owner.LocalScale.X);
        healthPoint -= damage;
        if (healthPoint <= 1) OnIceComplete();
        if (healthPoint <= 0) DestroyObject();
    }

    public override void Clear() { }

    void OnIceComplete()
    {
        if (GameManager.isOnEditMode || GameManager.isOnLoadLevel || adventureMode == null) return;
        Owner.ActiveSelf = false;
        if (inIceObj.Exists()) Free(inIceObj);
        inIceObj = null;
        AudioManager.Instance?.PlayOneShot("Ice");
        adventureMode.CheckMission(id, ItemType.Object, 1, Owner.Position);
    }

    void Free(SceneObject obj)
    {
        obj.Parent = Owner.Parent;
        foreach (var collider in obj.GetAllBelow<Collider>()) collider.IsOn = true;
        if (obj.GetOrNull<Fruit>() is { } fruit)
        {
            fruit.inIce = false;
            fruit.EnablePhysic();
            fruit.jelly.Hit(Vector2.UnitY, 0.15f);
        }
        else if (obj.GetOrNull<BaseItem>() is { } item)
        {
            item.inIce = false;
            // The object may have rolled over together with its ice.
            if (item.isStatic) obj.Rotation = 0;
            item.Unfreeze();
        }
    }
}
