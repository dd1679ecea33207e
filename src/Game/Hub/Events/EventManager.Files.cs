using System.Security.Cryptography;
using System.Text;
using master;

public sealed partial class EventManager
{
    const string FILE_DATA_EVENT = "dadastuasaer.vade";
    const string FILE_DATA_EVENT_USER = "daetaevsfentuasaer_";
    const int MaxIdLength = 100;

    public void LoadDataEvent()
    {
        listEvent = SaveLoadUtil.LoadData<List<DB_Event>>(FILE_DATA_EVENT, true, TypeSave.Encryption) ?? [];
        foreach (var dbEvent in listEvent) dbEvent.Init();
    }

    public void LoadDataEventUser()
    {
        dicDataEventUser = [];
        foreach (var dbEvent in listEvent)
        {
            if (SaveLoadUtil.LoadData<DataEventUser>(getPathDataEventUser(dbEvent.id), true, TypeSave.Encryption) is not { } record)
                continue;
            record.Init();
            dicDataEventUser.TryAdd(dbEvent.id, record);
        }
    }

    public void SaveDataEvent() => SaveLoadUtil.SaveData(listEvent, FILE_DATA_EVENT, true, TypeSave.Encryption);

    public void SaveDataEventUser(string id)
    {
        if (RecordOf(id) is { } record) SaveLoadUtil.SaveData(record, getPathDataEventUser(id), true, TypeSave.Encryption);
    }

    public string getPathDataEventUser(string idEvent) => FILE_DATA_EVENT_USER + ToFileName(idEvent) + ".ab";

    /// <summary>Returns an id, or its hash if the id isn't a safe file name, as ids may come from the backend.</summary>
    static string ToFileName(string id) =>
        id.Length <= MaxIdLength && id.All(static c => char.IsAsciiLetterOrDigit(c) || c is '_' or '-' or '.')
            ? id
            : Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(id)));
}
