namespace Pimbrel;

/// <summary>The games of the games tab in order.</summary>
public sealed class DataListMinigame
{
    public List<Minigame> minigame = [];

    public Minigame GetMinigame(int index) => minigame[index];
}
