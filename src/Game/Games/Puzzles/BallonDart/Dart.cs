namespace Fazzle;

/// <summary>Raises an event when the dart hits the balloon or a stone.</summary>
public sealed class Dart : Component
{
    public event Action? hitBallon, hitStone;

    protected override void OnContactBegin(Contact contact) => NotifyHit(contact);
    protected override void OnTriggerBegin(Contact contact) => NotifyHit(contact);

    void NotifyHit(in Contact contact)
    {
        switch (contact.OtherObject.Name)
        {
            case "ballon": hitBallon?.Invoke(); break;
            case "stone": hitStone?.Invoke(); break;
        }
    }
}
