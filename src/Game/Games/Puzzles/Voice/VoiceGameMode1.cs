namespace Fazzle;

/// <summary>How a voice game is controlled. The numeric values are stored.</summary>
public enum VoiceGameMode1 { Voice, Tap }
