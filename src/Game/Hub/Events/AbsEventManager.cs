/// <summary>Manages the timed events, their gifts and the player's progress.</summary>
public abstract class AbsEventManager : Component, IManagerComposition
{
    public virtual string GetName() => nameof(AbsEventManager);
    public abstract List<DB_Event>? GetAllDBEvent();
    public abstract DB_Event? GetDBEvent(string id, bool isUpdateEvent);
    public abstract DB_Event? GetDBEvent(EEventName name, EEventPosition position, bool isUpdateEvent);
    public abstract void UpdateEvent();
    public abstract void RequestEventOnline(Action<int>? cb, DataUser? infor);
    public abstract void RequestEventLocal();
    public abstract bool IsClaim(DB_EventGift gift);
    public abstract bool IsDone(DB_EventGift gift);
    public abstract bool IsUnlockVip(DB_EventGift gift);
    public abstract bool IsUnlockVip(string idEvent);
    public abstract int GetAmountUsed(DB_EventGift gift);
    public abstract void SetUnlockVip(string idEvent, bool isUnlock);
    public abstract void SetGiftState(DB_EventGift gift, bool stateGift, bool isSetAmountUsed, int AmountUsed, bool isAdd);
    public abstract void AddProgress(short idCollection, int v, bool isAdd);
    public abstract void AddProgress(string id, int v, bool isAdd);
    public abstract int GetProgress(string id);
    public abstract void CloseEvent(string idEvent);
    public abstract void CloseEvent(EEventName name, EEventPosition position);
}
