/// <summary>The settings of a profile that are stored or taken over together.</summary>
enum SettingGroup { Common, Banner, Full, Full2, Gift }
