namespace Fazzle;

/// <summary>Shows an object's path with moving dots, so that players needn't guess where a tap would send it.</summary>
static class Aiming
{
    /// <summary>
    /// Adds dots that move from one point to another. Both points are in pixels from the object's centre, to the right and up.
    /// </summary>
    public static SceneObject AddAimingDots(this SceneObject o, Vector2 from, Vector2 to, int order)
    {
        var aim = o.Part("Aim");
        aim.Add(new RunningDots { From = from / LevelBuilding.PixelsPerUnit, To = to / LevelBuilding.PixelsPerUnit, SortingOrder = order });
        return aim;
    }
}
