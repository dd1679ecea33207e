namespace GamePlugins;

/// <summary>An empty screen that shows itself. Nothing in the game uses this.</summary>
public sealed class TmpScreen : SingletonScreen<TmpScreen>;
