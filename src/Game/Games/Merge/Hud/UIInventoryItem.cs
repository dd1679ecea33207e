/// <summary>A slot of an inventory.</summary>
public class UIInventoryItem : Component;
