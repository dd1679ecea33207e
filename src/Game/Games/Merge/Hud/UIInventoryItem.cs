/// <summary>One place of an inventory.</summary>
public class UIInventoryItem : Component;
