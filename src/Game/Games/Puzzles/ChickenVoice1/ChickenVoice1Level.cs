namespace Fazzle;

sealed class ChickenVoice1Level : VoiceLevel
{
    public CourseItem[] items = [];
}

/// <summary>
/// An object on a chicken's course. Positions are in units from the start; y is the surface of ground and platforms,
/// the foot of standing objects, and the centre of flying or turning ones.
/// </summary>
sealed class CourseItem
{
    /// <summary>"ground", "finish", or the name of a sprite.</summary>
    public string kind = "";
    public float x, y;

    /// <summary>The other end of the ground, or of a moving object's path. An object without a path stands still.</summary>
    public float? to, toY;

    /// <summary>Seconds for one direction, or for a full rotation.</summary>
    public float seconds = 2;
}
