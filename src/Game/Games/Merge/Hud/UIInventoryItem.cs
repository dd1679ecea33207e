/// <summary>A slot of an inventory. Nothing in the game uses this.</summary>
public sealed class UIInventoryItem : Component;
