using System.Globalization;

namespace duzero.sdk;

public static partial class SdkUtil
{
    static readonly NumberFormatInfo dots = new() { NumberGroupSeparator = "." };

    /// <summary>Separates thousands with dots: 1234567 becomes 1.234.567.</summary>
    public static string converMoney(long money) => money.ToString("#,##0", dots);
    public static string formatNumber(int number) => converMoney(number);
    public static string converMoneyK(int money) => converMoney(money >= 1000 ? money / 1000 : money);

    public static string convertMoneyToString(long money) => Helper.ConvertMoneyToString(money);

    /// <summary>Returns hours, minutes and seconds: 3725 becomes 1:02:05.</summary>
    public static string int2TimeString(int seconds) =>
        string.Create(CultureInfo.InvariantCulture, $"{seconds / 3600}:{seconds / 60 % 60:d2}:{seconds % 60:d2}");

    /// <summary>Returns the stored player name, or a random one that isn't stored.</summary>
    public static string genPlayerName()
    {
        var stored = Prefs.GetString("mem_name_player");
        if (stored != "") return stored;
        return $"Player_{Letter()}{Letter()}{Plain(GameHelper.CurrentTimeMilisReal() / 1000 % 10_000)}";
    }

    static char Letter() => (char)('a' + Dice.Shared.Next(26));
    static string Plain(long number) => number.ToString(CultureInfo.InvariantCulture);
}
