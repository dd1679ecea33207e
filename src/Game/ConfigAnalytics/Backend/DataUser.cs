/// <summary>The player as the game's backend knows him.</summary>
public sealed class DataUser
{
    public string player_uuid = "", device_id = "", social_id = "", platform = "", name = "", country = "";
    public string password = "", access_token = "", gcm_id = "", media_name = "";
    public int media_type = -1, ver_app, day_install, day_login, section_login;
}
