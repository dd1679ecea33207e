namespace PimbrelMain;

/// <summary>Root of the singing game.</summary>
public sealed class MiniGame5 : BaseID
{
    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
