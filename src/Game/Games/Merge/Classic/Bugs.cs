/// <summary>A bug that flies away in a curve after a merge beside it. Nothing in the game uses this.</summary>
public sealed class Bugs : Component
{
    const float FlightTime = 2.5f;

    public BugTypes bugType;
    public bool nearMerge;

    public void HandleMergeNearBug(Bugs bug)
    {
        if (!nearMerge || bug.Owner.Parent is not { } flying) return;
        Vector2[] path =
        [
            new(Dice.Between(-2, 2), Dice.Between(1, 2.75f)),
            new(Dice.Between(-2, 2), Dice.Between(2.75f, 4.5f)),
            new(0, 4.5f),
        ];
        flying.FollowPath(path, FlightTime, smooth: true).OnDone(() =>
        {
            nearMerge = false;
            bug.Owner.Destroy();
        });
    }
}
