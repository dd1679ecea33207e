public partial class AdventureMode
{
    void OpenEditor()
    {
        stick.ActiveSelf = lineRenderer.Owner.ActiveSelf = deadLine.ActiveSelf = false;
        UIManager.Instance!.ShowScreen<Pomzig.UIEditMode>().SetUp(this);
    }
}
