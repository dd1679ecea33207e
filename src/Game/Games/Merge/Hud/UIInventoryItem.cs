/// <summary>A slot of an inventory.</summary>
public sealed class UIInventoryItem : Component;
