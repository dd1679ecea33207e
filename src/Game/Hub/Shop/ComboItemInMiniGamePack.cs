namespace PimbrelMain;

/// <summary>An offer of several items, delivered at once or day by day.</summary>
public sealed class ComboItemInMiniGamePack : Component
{
    /// <summary>The product's catalogue id.</summary>
    public required string nameComboItem;
    public required Button button;

    /// <summary>The price.</summary>
    public required Label _textComboItem;
    public required ListResUI items;
}
