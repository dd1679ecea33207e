public sealed partial class AdventureMode
{
    void OpenEditor()
    {
        deadLine.ActiveSelf = false;
        lineRenderer.Owner.ActiveSelf = false;
        stick.ActiveSelf = false;
        UIManager.Instance!.ShowScreen<Pomzig.UIEditMode>().SetUp(this);
    }
}
