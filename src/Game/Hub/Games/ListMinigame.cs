namespace Pimbrel;

/// <summary>Games as a document of their own.</summary>
public sealed class ListMinigame
{
    public List<Minigame> minigame = [];
}
