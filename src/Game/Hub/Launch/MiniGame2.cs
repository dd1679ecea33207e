using Hub;

namespace PimbrelMain;

/// <summary>Root of the jump game: the costume, the slices and the boosters that the player brings along.</summary>
public sealed class MiniGame2() : BaseID(EGameGet.Game_Jump)
{
    public DataConvertCarpetToIndex convertCarpetToIndex = new();
    public Canvas[] canvas = [];
    public string SkinPimbrel = HeroCostume.Plain;

    /// <summary>Style of the slices, selected in the wardrobe.</summary>
    public int indexCarpet;

    /// <summary>Costumes that can still be won in the game.</summary>
    public List<string> _nameSkinPimbrel = [];

    /// <summary>Returns the index of a slice style, or 0 for an unknown name.</summary>
    public int IndexCarpet(string indexName) => convertCarpetToIndex.dataConvertCarpets.Find(c => c._name == indexName)?.index ?? 0;

    /// <summary>Gives the player a costume, which then can't be won again.</summary>
    public void SetSkinName(string _nameAnimation)
    {
        _nameSkinPimbrel.Remove(_nameAnimation);
        UIManager.Instance?.SaveDataInJumGame(_nameAnimation);
    }

    /// <summary>Puts a costume on, here and in the hub.</summary>
    public void Wear(string costume)
    {
        SkinPimbrel = costume;
        UIManager.Instance?.ShopSkin.WearCostume(costume);
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        SkinPimbrel = Manager.Instance.PlayerNameAnimation;
        indexCarpet = IndexCarpet(Manager.Instance.NameCarpet);
        var costumes = UIManager.Instance?.ShopSkin._listSkin.SelectMany(static page => page.listDataShopSkin) ?? [];
        var winnable = costumes.Where(static skin => !skin._done && skin._numberAds != 0);
        _nameSkinPimbrel = [.. winnable.Select(static skin => skin._nameAnimtion)];
    }

    protected override void OnStart()
    {
        if (UIManager.Instance is not { } hub) return;
        foreach (var item in canvas) hub.ChangeCamUI(item);
        hub.ShowAudioMinigame();
    }
}
