/// <summary>The reward tracks of an event.</summary>
public enum EEventGiftName { Normal, Vip, Rank, FirstVip }
