/// <summary>The voice of a scripted player, in a quiet room.</summary>
sealed class Voice
{
    const float RoomLoudness = 0.002f, RaisedLoudness = 0.06f;

    /// <summary>Unlike a finger, a voice still counts for a moment after it has stopped.</summary>
    public const float SecondsToFade = 0.1f;

    public Voice() => Microphone.ReplaceWith(_ => IsRaised ? RaisedLoudness : RoomLoudness);

    public bool IsRaised { get; set; }
}
