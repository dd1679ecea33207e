namespace GamePlugins;

/// <summary>An empty screen that shows itself.</summary>
public sealed class TmpScreen : SingletonScreen<TmpScreen>;
