using System.Text.Json.Serialization;
using master;

/// <summary>The player's progress in one event.</summary>
public sealed class DataEventUser
{
    public string id = "";
    public short idCollection;

    /// <summary>Whether the premium track is unlocked.</summary>
    public bool unlockVip;
    public int progress;
    public byte hasView;

    /// <summary>Today's progress.</summary>
    public short collectDaily;

    /// <summary>Unix milliseconds.</summary>
    public long lastTimeWatchAds;
    public List<DataEventPack>? purchaseEvent;
    public List<DataEventGiftUser>? giftState;
    public DataEventGuildBoss? guildBoss;

    [JsonIgnore] public Dictionary<EEventGiftName, DataEventGiftUser> dicGiftState { get; private set; } = [];

    /// <summary>Rebuilds the lookup of reward states after the record was loaded.</summary>
    public void Init()
    {
        dicGiftState = [];
        foreach (var track in giftState ?? [])
        {
            if (dicGiftState.TryAdd(track.type, track))
                track.Init();
        }
    }

    public bool IsClaim(EEventGiftName typeGift, short idGift) => StateOf(typeGift, idGift)?.state == 1;

    public int GetAmountUsed(EEventGiftName typeGift, short idGift) => StateOf(typeGift, idGift)?.amountUsed ?? 0;

    /// <summary>Creates the state of a reward step if there is none.</summary>
    public void SetDefaultGift(EEventGiftName typeGift, short idGift)
    {
        if (!dicGiftState.TryGetValue(typeGift, out var track))
        {
            track = new DataEventGiftUser { type = typeGift };
            (giftState ??= []).Add(track);
            dicGiftState.Add(typeGift, track);
        }
        if (track.dicState.ContainsKey(idGift)) return;
        var step = new StateGiftEvent { id = idGift };
        (track.state ??= []).Add(step);
        track.dicState.Add(idGift, step);
    }

    public void SetGiftState(EEventGiftName typeGift, short idGift, bool state)
    {
        SetDefaultGift(typeGift, idGift);
        StateOf(typeGift, idGift)!.state = (byte)(state ? 1 : 0);
    }

    public void SetAmountUsed(EEventGiftName typeGift, short idGift, int v, bool isAdd)
    {
        SetDefaultGift(typeGift, idGift);
        var step = StateOf(typeGift, idGift)!;
        step.amountUsed = isAdd ? step.amountUsed + v : v;
    }

    StateGiftEvent? StateOf(EEventGiftName typeGift, short idGift) =>
        dicGiftState.GetValueOrDefault(typeGift)?.dicState.GetValueOrDefault(idGift);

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
