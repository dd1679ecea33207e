public partial class Fruit
{
    const float DamageDistance = 0.1f, ContactFactor = 1.03f, SplashDelay = 0.15f, SplashSeconds = 2;

    /// <summary>Colliders that the current merge has already damaged.</summary>
    public static readonly HashSet<Collider> damagedColliders = [];

    static readonly List<Collider> nearby = [];

    public static void ClearDamagedColliders() => damagedColliders.Clear();

    /// <summary>Handles a contact that a <see cref="FruitCollisionHandle"/> has forwarded.</summary>
    public virtual void OnCollision(Contact? contact)
    {
        if (hasCollided || contact is not { } touch) return;
        if (touch.OtherObject.GetOrNull<FruitCollisionHandle>() is { } handle)
        {
            if (handle.owner == null || handle.owner == this) return;
            if (handle.owner.fruitType == fruitType) onCollisionWithFruit?.Invoke(this, handle.owner);
        }
        if (!hasContacted) Land(touch);
        hasContacted = true;
    }

    /// <summary>
    /// Reports a pair of equal fruits side by side. Physics reports a contact only when it begins, and none across a tiny gap.
    /// </summary>
    public static void ReportNeighbours(List<Fruit> fruits)
    {
        for (var i = fruits.Count - 1; i > 0; i--)
            for (var j = 0; j < i; j++)
                if (fruits[i].fruitType == fruits[j].fruitType && fruits[i].IsBeside(fruits[j]))
                {
                    onCollisionWithFruit?.Invoke(fruits[i], fruits[j]);
                    return;
                }
    }

    bool IsBeside(Fruit other) =>
        CanMerge && other.CanMerge && Vector2.Distance(position, other.position) < ContactFactor * (Radius() + other.Radius());

    /// <summary>Whether the fruit lies in the jar and isn't frozen, dragged or merging.</summary>
    bool CanMerge => this.Exists() && hasContacted && !hasCollided && CircleCollider.IsOn;

    void Land(in Contact touch)
    {
        const float squeezePerSpeed = 0.02f;
        rb2d.IsFast = false;
        jelly.Hit(touch.Normal, squeezePerSpeed * touch.RelativeVelocity.Length());
        if (timer < Time.Now) AudioManager.Instance?.PlayOneShot("DropImpact");
    }

    /// <summary>Damages the objects around two fruits that are about to merge, each only once per merge.</summary>
    public void CheckBoxOver(Fruit other)
    {
        // All targets are chosen first, so that the merge that splits a rock doesn't hit its halves as well.
        foreach (var target in (IDamage[])[.. FindTargets(this), .. FindTargets(other)]) target.TakeDamage(1);

        static IEnumerable<IDamage> FindTargets(Fruit fruit)
        {
            Physics.InCircle(fruit.position, fruit.Radius() + DamageDistance, nearby);
            return nearby.Where(damagedColliders.Add).Select(static c => c.Owner.GetOrNull<IDamage>()).OfType<IDamage>();
        }
    }

    protected override void OnTriggerBegin(Contact contact)
    {
        if (contact.Other.Owner.GetOrNull<WaterController>() is not { } water) return;
        if (fallIntoWater) Tweening.Call(SplashDelay, Splash, Owner).Unscaled().Id(this);
        rb2d.Mass = waterMass;
        if (underWater) return;
        water.WaterEffect();
        underWater = true;
        if (bubbleTrail != null) bubbleTrail.Owner.ActiveSelf = true;
    }

    void Splash()
    {
        if (!fallIntoWater) return;
        fallIntoWater = false;
        var splash = Templates.Create(MergeBoard.WaterLayout.SplashPath, Owner.Parent);
        if (splash == null) return;
        splash.Position = position;
        Tweening.Call(SplashSeconds, splash.Destroy, splash);
    }
}
