/// <summary>The chain across the jar; its lock opens for one size of fruit.</summary>
public class ChainMission : BaseItem
{
    public float delayBeforeDestroy = 2;
    public FruitType chainUnlockFruitType;
    public SpriteRenderer chainIcon = null!;
    public Body[] chainChild = [];

    public override void Clear() { }
}
