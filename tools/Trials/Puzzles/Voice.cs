/// <summary>The voice of a scripted player, in a quiet room.</summary>
sealed class Voice
{
    const float Room = 0.002f, Raised = 0.06f;

    /// <summary>A voice counts a little longer than it is raised, as a finger doesn't.</summary>
    public const float SecondsToFade = 0.1f;

    public Voice() => Microphone.StandIn(_ => IsRaised ? Raised : Room);

    public bool IsRaised { get; set; }
}
