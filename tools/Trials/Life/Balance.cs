using duzero.sdk;
using PimbrelMain;

/// <summary>An amount of each currency.</summary>
readonly record struct Balance(int Hammers, int Tickets, int Stars)
{
    public static Balance Current => new(Manager.Instance.GetHeart(), Manager.Instance.GetTicket(), Manager.Instance.GetStar());

    public static Balance operator +(Balance a, Balance b) => new(a.Hammers + b.Hammers, a.Tickets + b.Tickets, a.Stars + b.Stars);
    public static Balance operator -(Balance a, Balance b) => new(a.Hammers - b.Hammers, a.Tickets - b.Tickets, a.Stars - b.Stars);

    public static Balance Of(DataResource[] goods) =>
        new(Sum(goods, RES_type.BUILDING_HAMMER), Sum(goods, RES_type.TICKET), Sum(goods, RES_type.STAR));

    /// <summary>Returns the part of a change that was earned; the rest was spent.</summary>
    public Balance Gains() => new(Math.Max(Hammers, 0), Math.Max(Tickets, 0), Math.Max(Stars, 0));

    static int Sum(DataResource[] goods, RES_type type) => goods.Where(g => g.dataTypeResource.type == type).Sum(static g => g.amount);
}
