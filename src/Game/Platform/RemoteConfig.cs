namespace Platform;

/// <summary>Provides access to the remote settings.</summary>
public static class RemoteConfig
{
    static RemoteConfig() => Statics.OnReset(() => Service = new NoService());

    /// <summary>Set by the program before the first scene opens.</summary>
    public static IRemoteConfig Service { get; set; } = new NoService();

    sealed class NoService : IRemoteConfig
    {
        public Task<string> Fetch() => Task.FromResult("Failure");
        public Task Activate() => Task.CompletedTask;
        public string GetValue(string key) => "";
    }
}
