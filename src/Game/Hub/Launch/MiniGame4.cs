namespace PimbrelMain;

/// <summary>Root of the voice escape game.</summary>
public sealed class MiniGame4() : BaseID(EGameGet.Game_PimbEscape);
