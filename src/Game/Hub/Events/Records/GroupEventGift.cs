/// <summary>One reward track of an event.</summary>
public sealed class GroupEventGift
{
    public EEventGiftName typeGift;
    public DB_EventGift[] data = [];

    public void Init(string idEvent)
    {
        for (var i = 0; i < data.Length; i++) data[i].Init(idEvent, (short)i, typeGift);
    }

    public void CopyData(GroupEventGift? from)
    {
        if (from == null) return;
        typeGift = from.typeGift;
        data = [.. from.data.Select(static step =>
        {
            var copy = new DB_EventGift();
            copy.CopyData(step);
            return copy;
        })];
    }
}
