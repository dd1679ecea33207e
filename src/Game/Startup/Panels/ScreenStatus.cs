namespace GamePlugins;

/// <summary>State of a screen.</summary>
public enum ScreenStatus { Foreground, Background, Destroy }
