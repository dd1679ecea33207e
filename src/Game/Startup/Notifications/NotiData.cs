/// <summary>A notification that the phone shows at a certain time of day.</summary>
public sealed class NotiData
{
    public int id;
    public int hour;

    /// <summary>The minute.</summary>
    public int minus;
    public string repeat = "";
    public string titleNoti = "";
    public string msgNoti = "";
}
