namespace PimbrelMain;

/// <summary>Root of the fishing game.</summary>
public sealed class MiniGame3 : BaseID
{
    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
