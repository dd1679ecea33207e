/// <summary>From the stored name of a costume ("skin_1") to the drawing that shows it.</summary>
public static class HeroCostume
{
    const string Plain = "skin_0";

    public static string SkinOf(string costume) => costume == Plain ? "" : costume.Replace('_', '-');
}
