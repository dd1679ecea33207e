namespace Fishing;

/// <summary>Places the mines at random positions in each round.</summary>
public sealed class MineField : Component
{
    /// <summary>Possible positions, of which each round uses <see cref="count"/>.</summary>
    public required Vector2[] positions;
    public required int count;

    /// <summary>Creates a mine; takes its parent and its position.</summary>
    public required Action<SceneObject, Vector2> create;

    protected override void OnStart() => GameManager.Instance!.startEvent += PlaceMines;

    protected override void OnDestroy()
    {
        if (GameManager.Instance is { } game) game.startEvent -= PlaceMines;
    }

    void PlaceMines()
    {
        foreach (var mine in Owner.Children.ToArray()) mine.DestroyNow();
        foreach (var position in Pimbrel.Helper.Shuffle(positions).Take(count)) create(Owner, position);
    }
}
