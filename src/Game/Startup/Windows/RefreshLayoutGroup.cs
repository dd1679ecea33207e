/// <summary>Rearranges its children after a delay when it is shown. Nothing in the game uses this.</summary>
public sealed class RefreshLayoutGroup : Component
{
    public bool refreshOnEnable;
    public float delay;

    Stack? group;

    protected override void OnCreate() => group = GetOrNull<Stack>();

    protected override void OnEnable()
    {
        if (refreshOnEnable && group != null) After(delay, group.Arrange);
    }
}
