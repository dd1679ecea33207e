namespace Fazzle;

/// <summary>One measurement of the room before a voice game: how loud it was, and the factor that would make that the usual room.</summary>
public sealed record VoiceSample1(float sample, float raw);
