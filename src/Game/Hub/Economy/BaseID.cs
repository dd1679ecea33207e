namespace PimbrelMain;

/// <summary>Root of a game that has boosters; its list is the one that the <see cref="Manager"/> writes.</summary>
public abstract class BaseID(EGameGet game) : Component
{
    /// <summary>The number of its record in the booster file.</summary>
    public int id = GameTable.Of(game).Index;
    public List<Item> items = [];

    /// <summary>Writes the present counts to the booster file.</summary>
    public virtual void UserItemInMiniGame() => Manager.Instance.UpdateDataInFile(this);

    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
