namespace PimbrelMain;

/// <summary>Root of the singing game. Between visits it is hidden instead of destroyed.</summary>
public sealed class MiniGame5() : BaseID(EGameGet.Game_Doremi);
