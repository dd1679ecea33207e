namespace PimbrelMain;

/// <summary>Root of the voice escape game.</summary>
public sealed class MiniGame4 : BaseID
{
    public MiniGame4() => id = 3;

    protected override void OnEnable() => items = Manager.Instance.ReadDataInFile(this);
}
