/// <summary>Forwards a collider's contacts to its fruit.</summary>
public sealed class FruitCollisionHandle : Component
{
    public Fruit? owner { get; set; }

    public void Initialize(Fruit fruit) => owner = fruit;

    protected override void OnContactBegin(Contact contact) => owner?.OnCollision(contact);
}
