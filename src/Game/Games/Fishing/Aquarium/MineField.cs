using System.Collections;

namespace Fishing;

/// <summary>Hangs the mines of a round, each time in other places, and a new one some time after one is gone.</summary>
public sealed class MineField : Component
{
    public Vector2[] places = [];
    public int count;
    public float delay;
    public Action<SceneObject, Vector2> make = null!;

    static GameManager Game => GameManager.Instance!;

    protected override void OnStart()
    {
        Game.startEvent += Lay;
        Game.fishingEvent += Watch;
    }

    protected override void OnDestroy()
    {
        if (GameManager.Instance is not { } game) return;
        game.startEvent -= Lay;
        game.fishingEvent -= Watch;
    }

    void Lay()
    {
        foreach (var mine in Owner.Children.ToArray()) mine.DestroyNow();
        for (var i = 0; i < count; i++) Hang();
    }

    void Watch() => Run(Replace());

    IEnumerator Replace()
    {
        for (var missing = 0f; Game.gameState == GameState.Fishing;)
        {
            missing = Owner.Children.Count < count && !Game.IsPaused ? missing + Time.Delta : 0;
            // While the hook is out it could rise into a catch that is on its way home.
            if (missing > delay && !HookController.Instance!.isShooting) Rise();
            yield return Wait.Frame;
        }
    }

    /// <summary>One more comes up from below the picture.</summary>
    void Rise()
    {
        const float depth = 4;
        Hang();
        var mine = Owner.Children[^1];
        mine.LocalPosition -= new Vector2(0, depth);
        mine.MoveLocalYTo(mine.LocalPosition.Y + depth, 1).Ease(Ease.OutQuad);
    }

    void Hang()
    {
        var free = Array.FindAll(places, place => Owner.Children.All(mine => mine.LocalPosition.X != place.X));
        make(Owner, free[Dice.Shared.Next(free.Length)]);
    }
}
