namespace Fazzle;

sealed class ChickenVoice1Level : VoiceLevel
{
    public CourseThing[] things = [];
}

/// <summary>
/// Something on a chicken's course, in units: 0, 0 is where it starts, and y is the surface of what carries, the foot of what stands
/// and the middle of what flies or turns.
/// </summary>
sealed class CourseThing
{
    /// <summary>"ground", "finish", or the name of a drawing.</summary>
    public string kind = "";
    public float x, y;

    /// <summary>The other end: of the ground, or of the way of what moves. What has no way stands still.</summary>
    public float? to, toY;

    /// <summary>Seconds for one way, or for a whole turn.</summary>
    public float seconds = 2;
}
