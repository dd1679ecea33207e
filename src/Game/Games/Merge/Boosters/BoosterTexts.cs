namespace Merge;

/// <summary>Shows a booster's icon, name and description in a popup.</summary>
static class BoosterTexts
{
    public static void Show(EBoosterType type, Image icon, Label name, Label text)
    {
        var key = $"merge_{type.ToString().ToLowerInvariant()}";
        icon.Sprite = DataManager.Instance!.boosterContainer.GetItemObject((int)type, ItemType.Booster)?.icon;
        name.SetTextByKey(key);
        text.SetTextByKey(key + "_text");
    }
}
