/// <summary>A fruit that logs its contacts. Nothing in the game uses this.</summary>
public sealed class SpecialFruit : Fruit
{
    public override void OnCollision(Contact? contact)
    {
        if (contact == null) return;
        base.OnCollision(contact);
        Log.Info("Special collision");
    }
}
