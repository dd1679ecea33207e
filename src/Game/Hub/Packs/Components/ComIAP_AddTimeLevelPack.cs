using master;
using time;

namespace Snarvel;

/// <summary>The bonus-time pack: for a limited time, each timed level gets extra seconds. Nothing in the game uses this.</summary>
public sealed class ComIAP_AddTimeLevelPack : IIAPComponent
{
    const string KeyEnd = "time_end_bonus_time_level";

    public int BonusSecondsLevel = 30;
    public int MinuteBonus = 30;

    public AbsIAPManager iapManager { get; private set; } = null!;

    /// <summary>Unix milliseconds.</summary>
    public long timeEndBonusTimeLevel { get => Prefs.GetLong(KeyEnd); set => Prefs.SetLong(KeyEnd, value); }

    public void Initialized(AbsIAPManager iapManager) => this.iapManager = iapManager;
    public void SetTimeEnd() => timeEndBonusTimeLevel = MGTime.Clock() + MinuteBonus * MGTime.Minute;
    public long GetTimeEnd() => timeEndBonusTimeLevel;

    public bool HasBonusTime(out int timeBonus)
    {
        timeBonus = BonusSecondsLevel;
        return MGTime.Clock() <= timeEndBonusTimeLevel;
    }
}
