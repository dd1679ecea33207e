namespace PimbrelMain;

/// <summary>Root of the voice escape game.</summary>
public sealed class MiniGame4 : BaseID
{
    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
