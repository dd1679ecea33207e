namespace Fazzle.KnifesHit;

/// <summary>Picks random positions for apples on the rim of the log, never too close to one another.</summary>
static class AppleRing
{
    const int MaxApples = 7, MaxAttempts = 200;
    const float MinGap = 30;

    /// <summary>Returns the angles in degrees; fewer than asked for if there is no room left.</summary>
    public static List<float> PickAngles(int count)
    {
        var angles = new List<float>();
        for (var attempt = 0; attempt < MaxAttempts && angles.Count < Math.Min(count, MaxApples); attempt++)
        {
            var angle = Dice.Shared.NextSingle() * 360;
            if (angles.TrueForAll(other => MathF.Abs(MathF.IEEERemainder(angle - other, 360)) >= MinGap)) angles.Add(angle);
        }
        return angles;
    }
}
