namespace duzero.sdk;

/// <summary>Seconds between the cake slices of the jump game, by world and difficulty.</summary>
public static partial class PlayerPrefsUtil
{
    public static string cf_levelCarpet_Earth_easy
    {
        get =>
        Text("cf_levelCarpet_Earth_easy", "2f,1.9f,1.8f,1.7f,1.6f,1.5f,1.4f,1.3f,1.27f,1.26f,1.25f,1.23f,1.21f,1.2f"); set =>
            Set("cf_levelCarpet_Earth_easy", value);
    }
    public static string cf_levelCarpet_Earth_medium
    {
        get =>
        Text("cf_levelCarpet_Earth_medium", "1.50f,1.40f,1.30f,1.27f,1.26f,1.25f,1.23f,1.21f,1.20f"); set =>
            Set("cf_levelCarpet_Earth_medium", value);
    }
    public static string cf_levelCarpet_Earth_difficult
    {
        get =>
        Text("cf_levelCarpet_Earth_difficult", "1.26f,1.25f,1.23f,1.21f,1.20f"); set => Set("cf_levelCarpet_Earth_difficult", value);
    }
    public static string cf_levelCarpet_Moon_easy
    {
        get =>
        Text("cf_levelCarpet_Moon_easy", "1.50f,1.40f,1.40f,1.40f,1.40f,1.3f,1.3f,1.3f,1f,2f"); set =>
            Set("cf_levelCarpet_Moon_easy", value);
    }
    public static string cf_levelCarpet_Moon_medium
    {
        get => Text("cf_levelCarpet_Moon_medium", "0.9f,1.3f,2.2f,1.3f,1f,0.9f"); set =>
        Set("cf_levelCarpet_Moon_medium", value);
    }
    public static string cf_levelCarpet_Moon_difficult
    {
        get => Text("cf_levelCarpet_Moon_difficult", "0.9f,1.3f,2.2f,1.3f,1f,0.9f"); set =>
        Set("cf_levelCarpet_Moon_difficult", value);
    }
    public static string cf_levelCarpet_Magic_easy
    {
        get => Text("cf_levelCarpet_Magic_easy", "1.6f,1.8f,1.7f,1.6f"); set =>
        Set("cf_levelCarpet_Magic_easy", value);
    }
    public static string cf_levelCarpet_Magic_medium
    {
        get => Text("cf_levelCarpet_Magic_medium", "1.6f,1.8f,1.7f,1.6f"); set =>
        Set("cf_levelCarpet_Magic_medium", value);
    }
    public static string cf_levelCarpet_Magic_difficult
    {
        get => Text("cf_levelCarpet_Magic_difficult", "1.6f,1.8f,1.7f,1.6f"); set =>
        Set("cf_levelCarpet_Magic_difficult", value);
    }
    public static string cf_levelCarpet_Universe_easy
    {
        get => Text("cf_levelCarpet_Universe_easy", "1.6f,1.8f,1.7f,1.6f"); set =>
        Set("cf_levelCarpet_Universe_easy", value);
    }
    public static string cf_levelCarpet_Universe_medium
    {
        get => Text("cf_levelCarpet_Universe_medium", "1.6f,1.8f,1.7f,1.6f"); set =>
        Set("cf_levelCarpet_Universe_medium", value);
    }
    public static string cf_levelCarpet_Universe_difficult
    {
        get => Text("cf_levelCarpet_Universe_difficult", "1.6f,1.8f,1.7f,1.6f"); set =>
        Set("cf_levelCarpet_Universe_difficult", value);
    }
}
