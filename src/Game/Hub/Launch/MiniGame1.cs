namespace PimbrelMain;

/// <summary>Root of the merge game.</summary>
public sealed class MiniGame1 : BaseID
{
    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
