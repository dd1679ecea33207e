/// <summary>Templates of local events that start together.</summary>
public sealed class GroupDB_Event
{
    public string name = "";
    public DB_Event[] groupData = [];
}
