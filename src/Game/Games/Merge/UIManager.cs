/// <summary>The screens of the merge game.</summary>
public partial class UIManager : Singleton<UIManager>
{
    /// <summary>Takes notices such as a missing advertisement; this game shows none.</summary>
    public void NotifyContent(string content) { }
}
