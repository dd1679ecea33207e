namespace GamePlugins;

/// <summary>Where a screen stands.</summary>
public enum ScreenStatus { Foreground, Background, Destroy }
