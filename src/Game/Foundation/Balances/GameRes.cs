namespace duzero.sdk;

/// <summary>The player's level counters and balances, kept in the preference store.</summary>
public static partial class GameRes
{
    const string Prefix = "game_res_";

    static GameRes() => Statics.OnReset(static () =>
    {
        levelCommon = NotLoaded;
        Changed = null;
    });
}
