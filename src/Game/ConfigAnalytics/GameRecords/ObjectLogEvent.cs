using duzero.sdk;

/// <summary>One record of what happened in the merge game.</summary>
public sealed class ObjectLogEvent
{
    public string event_name = "";

    /// <summary>Unix milliseconds.</summary>
    public long time_log;
    public int level = -1;
    public int day_install = -1, day_login = -1, section_login = -1;
    public int level_version = -1;

    /// <summary>Name of the A/B test that the player is in.</summary>
    public string? config_name_test;

    /// <summary>The player's group in the A/B test.</summary>
    public string? config_type_test;

    /// <summary>The parameters as JSON.</summary>
    public string? event_parameters;
    public LogEventParameters? logEventParameters;

    public void Initialized(string event_name, int level, int day_install, int day_login, int section_login)
    {
        time_log = GameHelper.CurrentTimeMilisReal();
        this.event_name = event_name;
        this.level = level;
        this.day_install = day_install;
        this.day_login = day_login;
        this.section_login = section_login;
        setLogConfig();
    }

    void setLogConfig()
    {
        if (string.IsNullOrEmpty(LogEventHub.configNameTest)) return;
        config_name_test = LogEventHub.configNameTest;
        config_type_test = LogEventHub.configTypeParam;
    }
}
