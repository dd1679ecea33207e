using duzero.sdk;

public sealed partial class DataUser
{
    public DataGame game_info = new();

    /// <summary>Updates the fields that come from the device and the merge game.</summary>
    public void CheckBaseInfor()
    {
        checkCountry();
        var phone = GameHelper.Instance.OrNull();
        ver_app = AppConfig.verapp;
        gcm_id = FIRhelper.Instance.OrNull()?.gcm_id ?? "";
        name = DataManager.Instance.OrNull()?.PlayerName ?? name;
        device_id = phone?.AdsIdentify is { Length: > 2 } id ? id : phone?.deviceid ?? "";
    }
}
