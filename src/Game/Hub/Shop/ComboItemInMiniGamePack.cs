namespace PimbrelMain;

/// <summary>An offer of several items, delivered at once or day by day.</summary>
public sealed class ComboItemInMiniGamePack : Component
{
    /// <summary>The product's catalogue id.</summary>
    public string nameComboItem = "";
    public Button button = null!;

    /// <summary>The price.</summary>
    public Label _textComboItem = null!;
    public ListResUI items = null!;
}
