using master;

public sealed partial class DataEventUser
{
    public int GetCountAttackGuildBossDaily(short bossId) => AttacksOn(bossId)?.Value ?? 0;

    public void SetCountAttackGuildBossDaily(short bossId, int v, bool isAdd)
    {
        guildBoss ??= new();
        guildBoss.countAttackBossDaily ??= [];
        if (AttacksOn(bossId) is { } attacks) attacks.Value = isAdd ? attacks.Value + v : v;
        else guildBoss.countAttackBossDaily.Add(new() { Key = bossId, Value = v });
    }

    public int GetDameAttackBossGuild() => guildBoss?.dameAttack ?? 0;

    public void SetDameAttackBossGuild(int v, bool isAdd)
    {
        guildBoss ??= new();
        guildBoss.dameAttack = isAdd ? guildBoss.dameAttack + v : v;
    }

    public short GetPurchasePackEvent(PackType type) => purchaseEvent?.Find(p => p.type == type)?.purchase ?? 0;

    public void SetPurchasePackEvent(PackType type, short purchase, bool isAdd)
    {
        purchaseEvent ??= [];
        if (purchaseEvent.Find(p => p.type == type) is { } pack) pack.purchase = isAdd ? (short)(purchase + pack.purchase) : purchase;
        else purchaseEvent.Add(new() { type = type, purchase = purchase });
    }

    KeyValue<short, int>? AttacksOn(short bossId) => guildBoss?.countAttackBossDaily?.Find(pair => pair.Key == bossId);
}
