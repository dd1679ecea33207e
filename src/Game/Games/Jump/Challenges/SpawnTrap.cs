using System.Collections;

namespace PimbrelJump;

/// <summary>Sends traps across the tower, one by one or from both sides. No map uses them yet.</summary>
public sealed class SpawnTrap : SceneSingleton<SpawnTrap>
{
    const float Gap = 1.5f, PairGap = 0.2f;

    /// <summary>Copied for every trap.</summary>
    public required SceneObject template;

    /// <summary>Whether a shield removed the last trap.</summary>
    public bool isJustTrap;
    public int trapMovingCount;

    Routine? spawning;

    public void SpawnNewTrap(int count)
    {
        trapMovingCount = count;
        spawning = Run(SpawnTraps(count));
    }

    public IEnumerator SpawnPair()
    {
        Send(0);
        yield return Wait.Seconds(PairGap);
        Send(1);
    }

    public void DestroyAllTraps()
    {
        spawning?.Stop();
        trapMovingCount = 0;
        foreach (var trap in Owner.Children) trap.Destroy();
    }

    /// <summary>Subtracts a trap from the number of moving ones. Returns whether it was the last.</summary>
    internal bool FinishTrap()
    {
        trapMovingCount--;
        return trapMovingCount == 0;
    }

    IEnumerator SpawnTraps(int count)
    {
        for (var i = 0; i < count; i++)
        {
            Send(Dice.Shared.Next(2));
            yield return Wait.Seconds(Gap);
        }
    }

    void Send(int side)
    {
        var from = SpawnCarpet.Instance!.spawnPosList[side].Position;
        var trap = template.Clone(Owner).Get<TrapController>();
        trap.isRight = from.X > 0;
        trap.Owner.LocalScale = new Vector2(trap.isRight ? 1 : -1, 1);
        trap.Owner.ActiveSelf = true;
        trap.Move(from);
    }
}
