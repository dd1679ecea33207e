namespace Fazzle;

/// <summary>How a voice game is steered; the numbers are stored.</summary>
public enum VoiceGameMode1 { Voice, Tap }
