/// <summary>Decides whether an event of one kind has something to show the player.</summary>
public interface IHasNotiEvent
{
    EEventName GetEventName();
    bool HasNoti(DB_Event dbEvent, DataEventUser? dataUser);
}
