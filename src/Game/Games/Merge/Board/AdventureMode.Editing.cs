public partial class AdventureMode
{
    void OpenEditor() { }
}
