namespace PimbrelJump;

/// <summary>Finds the drawing of a costume by the name under which the shop sells it.</summary>
public static class HeroSkin
{
    const string Plain = "skin_0";

    public static string Of(string shopName) => shopName is Plain or "" ? "" : shopName.Replace('_', '-');
}
