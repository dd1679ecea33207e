using System.Globalization;

namespace duzero.sdk;

/// <summary>Rotation of the promoted games for one kind of placement: which comes next, and which the player has tapped.</summary>
sealed class PromoRotation(string keyClicks, string keyNext)
{
    /// <summary>Shorter values are not store ids.</summary>
    const int MinIdLength = 5;

    /// <summary>Entries "store id,milliseconds", joined by ';'.</summary>
    public string Clicks { get => Prefs.GetString(keyClicks); set => Prefs.SetString(keyClicks, value); }

    /// <summary>Store id of the next game.</summary>
    public string Next { get => Prefs.GetString(keyNext); set => Prefs.SetString(keyNext, value); }

    /// <summary>Records that the player has tapped a game.</summary>
    public void Click(PromoGameOb game) =>
        Clicks += string.Create(CultureInfo.InvariantCulture, $";{game.pkg},{GameHelper.CurrentTimeMilisReal()}");

    /// <summary>Starts over with all games, as if none had been tapped.</summary>
    public void Reset()
    {
        Clicks = "";
        Next = "";
    }

    public bool IsClicked(PromoGameOb game) => (';' + Clicks).Contains($";{game.pkg},", StringComparison.Ordinal);

    /// <summary>Returns true if this game comes next, or if no game was chosen.</summary>
    public bool IsNext(PromoGameOb game) => Next.Length < MinIdLength || Next == game.pkg;
}
