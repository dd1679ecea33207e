using duzero.sdk;

public sealed partial class DataUser
{
    public DataGame game_info = new();

    /// <summary>Updates the fields that come from the device and the merge game.</summary>
    public void CheckBaseInfor()
    {
        checkCountry();
        var phone = GameHelper.Instance;
        ver_app = AppConfig.verapp;
        gcm_id = FIRhelper.Instance?.gcm_id ?? "";
        name = DataManager.Instance?.PlayerName ?? name;
        var advertisingId = phone?.AdsIdentify ?? "";
        device_id = advertisingId.Length > 2 ? advertisingId : phone?.deviceid ?? "";
    }
}
