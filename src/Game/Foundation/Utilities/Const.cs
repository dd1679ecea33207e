/// <summary>Layers, tags, text sizes and colours that scenes may use. Nothing in the game uses this.</summary>
public static class Const
{
    public const int Layer_VisualCollectBlock = 8;
    public const string Tag_Ground = "Ground";
    public const float SCALE_TXT_DMG = 5, SCALE_TXT_CRIT = 6, SCALE_TXT_MISS = 4, SCALE_TXT_HEAL = 4, SCALE_TXT_EFFECT = 3,
        SCALE_TXT_TRUEDAMAGE = 5, SCALE_TXT_BLOCKED = 5;
    public const float SLIDE_TIME = 0.3f;
    public const string COLOR_GREEN = "67E61B", COLOR_YELLOW = "FAC004", COLOR_WHILE = "FFFFFF", COLOR_SILVER = "8E8E8E";
}
