/// <summary>The player's part in a guild's fight.</summary>
public sealed class DataEventGuildBoss
{
    public int dameAttack;

    /// <summary>Attacks of today by boss.</summary>
    public List<KeyValue<short, int>>? countAttackBossDaily;
}
