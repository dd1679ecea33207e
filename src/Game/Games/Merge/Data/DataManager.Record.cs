using System.Globalization;

// Key-value pairs inside the player's record, available once they have been loaded.
public partial class DataManager
{
    static Dictionary<string, string>? userDicDataPref;

    public void ReloadPref()
    {
        Log.Info("Reload");
        userDicDataPref = userData.prefData is "" or "null" ? [] : Json.Read<Dictionary<string, string>>(userData.prefData);
    }

    public string GetString(string key, string defaultValue) => userDicDataPref?.GetValueOrDefault(key) ?? defaultValue;

    public int GetInt(string key, int defaultValue) =>
        int.TryParse(userDicDataPref?.GetValueOrDefault(key), NumberStyles.Integer, CultureInfo.InvariantCulture, out var value)
            ? value
            : defaultValue;

    public void SetInt(string key, int value) => SetString(key, value.ToString(CultureInfo.InvariantCulture));

    public void SetString(string key, string value)
    {
        if (userDicDataPref == null) return;
        userDicDataPref[key] = value;
        SaveData();
    }
}
