namespace PimbrelMain;

/// <summary>The wardrobe: costumes and cake slices.</summary>
public sealed partial class UIShopSkin : BaseUI
{
    /// <summary>Makes a costume that was won in the jump game the player's own.</summary>
    public void SaveDataRewardInGame(string animationName) { }
}
