namespace Ads;

/// <summary>Groups of profile settings that are saved or copied together.</summary>
enum SettingGroup { Common, Banner, Full, Full2, Gift }
