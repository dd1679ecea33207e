public enum EGiftBattlePass { Free, Premium }
