namespace PimbrelMain;

/// <summary>Root of the singing game. It is hidden between visits instead of being made anew.</summary>
public sealed class MiniGame5() : BaseID(EGameGet.Game_Doremi);
