/// <summary>The local events of one slot; its groups take turns.</summary>
public sealed class WrapGroupDB_Event
{
    public string name = "";
    public EEventPosition type;
    public GroupDB_Event[] data = [];
}
