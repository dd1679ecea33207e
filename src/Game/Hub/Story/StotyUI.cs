namespace PimbrelMain;

/// <summary>The tab with all chapters.</summary>
public sealed partial class StotyUI : BaseUI;
