using Ads;
using duzero.sdk;

// Saves the profile to the preferences, and copies the rules of another one.
public sealed partial class ObjectAdsCf
{
    /// <summary>Converts seconds to milliseconds, clamped to the range of an int.</summary>
    public static int Milliseconds(long seconds) => (int)Math.Clamp(seconds * 1000, int.MinValue, int.MaxValue);

    public void loadFromPlayerPrefs()
    {
        foreach (var setting in numbers) setting.Of(this) = Prefs.GetInt(setting.Key, setting.Fallback);
        foreach (var setting in texts) setting.Of(this) = Prefs.GetString(setting.Key, setting.Fallback);
        parserDayActive(Prefs.GetString("cf_full_dayactive"));
        ParseTexts();
        parserFullRw(cfFullRw);
    }

    public void saveAllConfig()
    {
        checkFlagVn();
        Save(SettingGroup.Common);
        Prefs.SetInt(PrefKeys.BannerAndroidVersion, verShowBanner);
        saveBNConfig();
        saveFullConfig();
        savefull2Cf();
        saveGiftConfig();
    }

    public void saveBNConfig()
    {
        Save(SettingGroup.Banner);
        Prefs.SetString(PrefKeys.CollapsibleIntervals, listIntervaltoString(clListIntervalShow));
    }

    public void saveFullConfig()
    {
        Save(SettingGroup.Full);
        Prefs.SetString("cf_full_dayactive", dayActiveToString());
    }

    public void savefull2Cf() => Save(SettingGroup.Full2);

    public void saveGiftConfig() => Save(SettingGroup.Gift);

    /// <summary>Copies everything except the country, the campaign and the minimum system version for banners.</summary>
    public void coppyFromOther(ObjectAdsCf? other)
    {
        if (other == null) return;
        Log.Info($"mysdk: object ads coppy {other.countrycode} to {countrycode}");
        foreach (var group in Enum.GetValues<SettingGroup>())
        {
            if (group != SettingGroup.Full)
                Copy(other, group);
        }
        CopyFull(other);
        ParseTexts();
    }

    /// <summary>Copies only the rules for interstitials.</summary>
    public void copyCfFullFromOther(ObjectAdsCf? other)
    {
        if (other == null) return;
        CopyFull(other);
        ParseTexts();
    }

    void CopyFull(ObjectAdsCf other)
    {
        Log.Info($"mysdk: ads full coppy cf from  {other.countrycode} to {countrycode}");
        Copy(other, SettingGroup.Full);
        fullDayActiveIdx = other.fullDayActiveIdx;
        fullDayActiveCon = [.. other.fullDayActiveCon];
        fullRwType = other.fullRwType;
        fullRwNumSession = other.fullRwNumSession;
        fullRwNumTotal = other.fullRwNumTotal;
        fullRwTimeStart = other.fullRwTimeStart;
        fullRwTimeSession = other.fullRwTimeSession;
        fullRwDeltatime = other.fullRwDeltatime;
    }

    /// <summary>Disables second ads if <see cref="full2Flag4VN"/> matches the country of the phone.</summary>
    public void checkFlagVn()
    {
        var flag = GameHelper.getFlagVn();
        if ((flag & full2Flag4VN) < 1) return;
        full2Sessiontime = 1800;
        full2TypeShow = 0;
        Log.Info($"mysdk: ads full in nc ta={flag}, cf={full2Flag4VN}");
    }

    void ParseTexts()
    {
        ParseOrders();
        parserIntervalnumoverShow(clIntervalnumover, isFull: false);
        parserIntervalnumoverShow(fullIntervalnumover, isFull: true);
        parserFullStepLevelShow(fullStepLevel);
        listSpecialShow.Clear();
        parSerSpecialStep(specialData);
        checkFlagVn();
    }

    void Save(SettingGroup group)
    {
        foreach (var setting in numbers)
        {
            if (setting.Group == group)
                Prefs.SetInt(setting.Key, setting.Of(this));
        }
        foreach (var setting in texts)
        {
            if (setting.Group == group)
                Prefs.SetString(setting.Key, setting.Of(this));
        }
    }

    void Copy(ObjectAdsCf other, SettingGroup group)
    {
        foreach (var setting in numbers)
        {
            if (setting.Group == group)
                setting.Of(this) = setting.Of(other);
        }
        foreach (var setting in texts)
        {
            if (setting.Group == group)
                setting.Of(this) = setting.Of(other);
        }
    }
}
