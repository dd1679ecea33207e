using Hub;

namespace PimbrelMain;

/// <summary>
/// Base of a game's root component. Its list of boosters is the instance that the <see cref="Manager"/> saves, not a copy.
/// </summary>
public abstract class BaseID(EGameGet game) : Component
{
    /// <summary>Id of the game's record in the booster file.</summary>
    public int id = GameTable.Of(game).Index;
    public List<Item> items = [];

    /// <summary>Saves the current counts to the booster file.</summary>
    public virtual void UserItemInMiniGame() => Manager.Instance.UpdateDataInFile(this);

    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
