/// <summary>Puts the game together: every folder registers its own scenes and templates here.</summary>
public static class PimbrelGame
{
    public static readonly GameSetup Setup = new(Register, "Services");

    static void Register()
    {
    }
}
