namespace PimbrelMain;

/// <summary>The shop tab.</summary>
public sealed partial class ShopUI : BaseUI;
