namespace PimbrelJump;

/// <summary>Throws stones across the tower: low, high, or two that cross. The stone challenge is not offered yet.</summary>
public sealed class ControllerStone : Component
{
    const int Low = 0, High = 1, Crossing = 2;

    public int MaxStoneCount = 5;

    /// <summary>Copied for every stone; missing until the challenge is offered.</summary>
    public SceneObject? template;
    public readonly List<Stone> listStones = [];

    public void Init()
    {
        if (template == null) return;
        for (var i = 0; i < MaxStoneCount; i++)
        {
            var stone = template.Clone(Owner);
            stone.ActiveSelf = false;
            listStones.Add(stone.GetOrAdd<Stone>());
        }
    }

    public void ActionStone(Vector2 posSpwan, float timeMove, int kind, float timeEnd)
    {
        var stone = RegainStone();
        if (kind is < Low or > Crossing) return;
        var height = posSpwan.Y + (kind == High ? 3 : 2) * PimbrelCarpet.CarpetHeight;
        Throw(stone, posSpwan.X, height, timeMove, timeEnd);
        if (kind == Crossing) Throw(RegainStone(), -posSpwan.X, height, timeMove, timeEnd);
    }

    /// <summary>Returns the stone that was thrown longest ago.</summary>
    public Stone RegainStone()
    {
        var stone = listStones[0];
        listStones.RemoveAt(0);
        listStones.Add(stone);
        stone.Owner.ActiveSelf = true;
        return stone;
    }

    static void Throw(Stone stone, float x, float y, float time, float timeEnd)
    {
        stone.Owner.LocalPosition = new Vector2(x, y);
        stone.MoveToTarget(new Vector2(-x, y), time, timeEnd);
    }
}
