namespace duzero.sdk;

/// <summary>The events of the second attribution service.</summary>
public enum AdjustEventName { AdsFull, AdsGift, AdsTotal, Inapp, LevelFail, LevelPass, ResGet, ResSpend, Retention, LevelPlay }
