/// <summary>Which game an item of the carousel starts.</summary>
public sealed class IdMiniGame : Component
{
    public int _idMinigame;
}
