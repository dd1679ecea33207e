/// <summary>The player's part in a guild's boss fight.</summary>
public sealed class DataEventGuildBoss
{
    public int dameAttack;

    /// <summary>Today's attacks by boss id.</summary>
    public List<KeyValue<short, int>>? countAttackBossDaily;
}
