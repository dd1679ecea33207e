/// <summary>The records that wait for the game's backend, as it receives them.</summary>
public sealed class DataLogEvent
{
    public string package_name = AppConfig.appid;
    public string version = AppConfig.verapp.ToString(System.Globalization.CultureInfo.InvariantCulture);
    public List<ObjectLogEvent> events = [];
}
