namespace PimbrelMain;

/// <summary>Root of the jump game: the costume, the slices and the boosters that the player brings along.</summary>
public sealed class MiniGame2 : BaseID
{
    public string SkinPimbrel = "skin_0";

    /// <summary>Look of the slices, chosen in the shop.</summary>
    public int indexCarpet;

    /// <summary>Costumes that can still be won in the game.</summary>
    public List<string> _nameSkinPimbrel = [];

    protected override void OnEnable()
    {
        SkinPimbrel = Manager.Instance.PlayerNameAnimation;
        items = Manager.Instance.ReadDataInFile(this);
    }

    /// <summary>Makes a costume the player's own.</summary>
    public void SetSkinName(string _nameAnimation) { }
}
