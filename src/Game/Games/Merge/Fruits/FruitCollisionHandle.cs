/// <summary>Passes the touches of a collider on to its fruit.</summary>
public class FruitCollisionHandle : Component
{
    public Fruit? owner { get; set; }

    public void Initialize(Fruit fruit) => owner = fruit;

    protected override void OnContactBegin(Contact contact) => owner?.OnCollision(contact);
}
