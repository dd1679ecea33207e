namespace Fazzle;

/// <summary>
/// One measurement of the room before a voice game: its loudness (raw), and the sensitivity that follows from it (sample).
/// </summary>
public sealed record VoiceSample1(float sample, float raw);
