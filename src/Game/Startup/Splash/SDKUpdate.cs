/// <summary>Marks the object that belongs to the update check; it does nothing by itself.</summary>
public sealed class SDKUpdate : Component;
