/// <summary>Who gets a group of gifts.</summary>
public enum EGiftBattlePass { Free, Premium }
