/// <summary>Records queued for the game's backend, in the format that it receives.</summary>
public sealed class DataLogEvent
{
    public string package_name = AppConfig.appid;
    public string version = AppConfig.verapp.ToString(System.Globalization.CultureInfo.InvariantCulture);
    public List<ObjectLogEvent> events = [];
}
