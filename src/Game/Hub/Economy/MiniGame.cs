namespace PimbrelMain;

/// <summary>The boosters of one game, as stored in the booster file.</summary>
public sealed class MiniGame
{
    public int id;
    public string nameMinigame = "";
    public List<Item> items = [];
    public int price;
}
