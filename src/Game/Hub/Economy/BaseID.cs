namespace PimbrelMain;

/// <summary>Root of a game that has boosters; its list is the one that the <see cref="Manager"/> writes.</summary>
public abstract class BaseID : Component
{
    public int id;
    public List<Item> items = [];

    /// <summary>Writes the present counts to the booster file.</summary>
    public virtual void UserItemInMiniGame() => Manager.Instance.UpdateDataInFile(this);

    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
