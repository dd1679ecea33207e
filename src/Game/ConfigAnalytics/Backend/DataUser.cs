using System.Globalization;
using duzero.sdk;

/// <summary>The player's profile for the game's backend. The merge game adds its own members.</summary>
public sealed partial class DataUser
{
    const string Unknown = "default";

    public string player_uuid = "", device_id = "", social_id = "";
    public string platform = "";
    public string name = "", country = "";
    public string password = "", access_token = "";
    public string gcm_id = "";
    public string media_name = "";
    public int media_type = -1;
    public int ver_app;
    public int day_install, day_login, section_login;

    /// <summary>Fills in a new player's id, name and platform.</summary>
    public void GenerateBaseInfor()
    {
        player_uuid = getNewUserId();
        if (name == "") name = getNewUserName();
        platform = AppConfig.platformName;
    }

    public static string getNewUserId() => $"{AppConfig.platformName.ToLowerInvariant()}_{Guid.NewGuid()}";
    public static string getNewUserName() => string.Create(CultureInfo.InvariantCulture, $"User#{Dice.Shared.Next(10_000_000):0000}");

    public void checkCountry()
    {
        if (country is not ("" or Unknown)) return;
        var detected = GameHelper.Instance?.countryCode;
        country = string.IsNullOrEmpty(detected) ? Unknown : detected;
    }

    /// <summary>Returns a copy to store on the device, without country, password and game data.</summary>
    public DataUser GetInforSave() => new()
    {
        player_uuid = player_uuid,
        device_id = device_id,
        social_id = social_id,
        platform = platform,
        name = name,
        access_token = access_token,
        gcm_id = gcm_id,
        media_name = media_name,
        media_type = media_type,
        ver_app = ver_app,
        day_install = day_install,
        day_login = day_login,
        section_login = section_login,
    };
}
