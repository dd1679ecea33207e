namespace duzero.sdk;

/// <summary>The service layer's access to the preference store; keys and values are passed on unchanged.</summary>
public sealed class PlayerPrefsBase
{
    static readonly PlayerPrefsBase shared = new();

    PlayerPrefsBase() { }

    public static PlayerPrefsBase Instance() => shared;

    public string getKey(string key) => key;

    public int getInt(string key, int valdef) => Prefs.GetInt(key, valdef);
    public void setInt(string key, int val) => Prefs.SetInt(key, val);
    public float getFloat(string key, float valdef) => Prefs.GetFloat(key, valdef);
    public void setFloat(string key, float val) => Prefs.SetFloat(key, val);
    public string getString(string key, string valdef) => Prefs.GetString(key, valdef);
    public void setString(string key, string val) => Prefs.SetString(key, val);
    public bool HasKey(string key) => Prefs.Has(key);
}
