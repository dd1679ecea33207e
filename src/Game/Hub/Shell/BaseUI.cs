namespace PimbrelMain;

/// <summary>Base of the hub's panels.</summary>
public abstract class BaseUI : Component;
