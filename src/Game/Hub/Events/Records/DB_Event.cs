using System.Text.Json.Serialization;
using time;

/// <summary>A timed event: when it runs, what it gives, and its texts.</summary>
public sealed class DB_Event
{
    public string id = "";
    public string eventName = "";
    public EEventName name;
    public EEventPosition position;

    /// <summary>Events with the same collection gain progress together.</summary>
    public short idCollection;

    /// <summary>Unix milliseconds.</summary>
    public long startTime;

    /// <summary>Milliseconds from <see cref="startTime"/> until progress counts.</summary>
    public long startActiveTime;

    /// <summary>Milliseconds from <see cref="startTime"/> until progress no longer counts.</summary>
    public long endActiveTime;

    /// <summary>Milliseconds from <see cref="startTime"/> until the event closes.</summary>
    public long endPreviewTime;

    /// <summary>If above 0, only <see cref="EventManager.LIMIT_ITEM_DAILY"/> progress counts per day.</summary>
    public int limitDaily;
    public long timeAction;
    public string otherData = "";
    public GroupEventGift[]? gifts;
    public DB_EventLang[]? languages;

    [JsonIgnore] public Dictionary<EEventGiftName, GroupEventGift> dicGift { get; private set; } = [];
    [JsonIgnore] public Dictionary<string, DB_EventLang> dicLangs { get; private set; } = [];

    /// <summary>The status as of the last <see cref="Update"/>.</summary>
    [JsonIgnore] public EEventStatus status { get; private set; }

    public void Init()
    {
        initGift();
        initLangs();
    }

    public void initGift()
    {
        dicGift = [];
        foreach (var track in gifts ?? [])
        {
            if (dicGift.TryAdd(track.typeGift, track))
                track.Init(id);
        }
    }

    public void initLangs()
    {
        dicLangs = [];
        foreach (var language in languages ?? [])
        {
            if (dicLangs.TryAdd(language.languageCode, language))
                language.Init();
        }
    }

    /// <summary>Updates the status for the current time.</summary>
    public void Update() => status = StatusAfter(MGTime.Clock() - startTime);

    EEventStatus StatusAfter(long time)
    {
        if (time < 0) return EEventStatus.Close;
        if (time < startActiveTime) return EEventStatus.StartPreview;
        if (time < endActiveTime) return EEventStatus.Active;
        if (time < endPreviewTime) return EEventStatus.EndPreview;
        return EEventStatus.Close;
    }

    public void EndEvent()
    {
        endPreviewTime = 0;
        endActiveTime = 0;
        startActiveTime = 0;
    }
}
