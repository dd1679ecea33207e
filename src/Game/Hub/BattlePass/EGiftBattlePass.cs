/// <summary>The reward tracks of a battle pass.</summary>
public enum EGiftBattlePass { Free, Premium }
