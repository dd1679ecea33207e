using System.Globalization;

namespace duzero.sdk;

/// <summary>Whose turn it is in one place for promoted games, and which of them the player has tapped there.</summary>
sealed class PromoTurns(string keyClicks, string keyNext)
{
    const int ShortestId = 5;

    public string KeyNext => keyNext;

    /// <summary>Entries "store id,milliseconds", joined by ';'.</summary>
    public string Clicks { get => Prefs.GetString(keyClicks); set => Prefs.SetString(keyClicks, value); }

    /// <summary>The store id of the game that is to come next.</summary>
    public string Next { get => Prefs.GetString(keyNext); set => Prefs.SetString(keyNext, value); }

    public void Click(PromoGameOb game) => Clicks += string.Create(CultureInfo.InvariantCulture, $";{game.pkg},{GameHelper.CurrentTimeMilisReal()}");

    public bool IsClicked(PromoGameOb game) => (';' + Clicks).Contains($";{game.pkg},", StringComparison.Ordinal);

    /// <summary>Whether a game may come now: it is the next one, or none was chosen.</summary>
    public bool IsTurnOf(PromoGameOb game) => Next is var next && (next.Length < ShortestId || next == game.pkg);
}
