namespace Fazzle;

/// <summary>Settings of a chicken's course.</summary>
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

    /// <summary>X of the ground's other end, or of the other end of a moving object's path.</summary>
    public float? to;

    /// <summary>Y of the other end of a moving object's path. An object without either stands still.</summary>
    public float? toY;

    /// <summary>Seconds for one direction, or for a full rotation.</summary>
    public float seconds = 2;
}
