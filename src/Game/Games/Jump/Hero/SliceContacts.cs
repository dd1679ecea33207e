namespace PimbrelJump;

/// <summary>
/// Notifies the slices when the hero touches them. It checks both along their paths since the last frame, so that a hop has the same
/// outcome at every frame rate: the hero can't fall through a slice, and when it comes down on one, it stands on it.
/// </summary>
public sealed class SliceContacts : Component
{
    const float StepSeconds = 1 / 240f;

    /// <summary>How far the hero's feet may be below a slice's top edge and still clear it.</summary>
    const float EdgeTolerance = 0.08f;

    /// <summary>How far the hero must rise above a slice before it can touch that slice again.</summary>
    const float ReleaseHeight = 0.02f;

    static readonly Vector2 contactRange = (PimbrelMain.Size + PimbrelCarpet.Size) / 2;

    public required PimbrelCarpet floor;

    Vector2 lastPosition;

    static PimbrelMain Hero => PimbrelMain.Instance!;

    protected override void OnEnable() => lastPosition = Owner.LocalPosition;

    protected override void OnLateFrame()
    {
        // A popup may have paused the game in this very frame; a contact could open another popup on top.
        if (Time.Delta == 0 || Time.Scale == 0) return;
        FindContact();
        lastPosition = Owner.LocalPosition;
        floor.RecordPosition();
        foreach (var slice in SpawnCarpet.Instance!.listCarpet) slice.RecordPosition();
    }

    void FindContact()
    {
        var to = Owner.LocalPosition;
        var steps = (int)MathF.Ceiling(Time.Delta / StepSeconds);
        var slices = SpawnCarpet.Instance!.listCarpet;
        for (var step = 1; step <= steps; step++)
        {
            var t = step / (float)steps;
            var position = Vector2.Lerp(lastPosition, to, t);
            var isRising = position.Y > lastPosition.Y;
            if (TryTouch(floor, position, t, isRising)) return;
            for (var i = slices.Count - 1; i >= 0; i--)
            {
                if (TryTouch(slices[i], position, t, isRising))
                    return;
            }
        }
    }

    /// <summary>
    /// Returns whether a contact begins at this step. If so, moves the hero and the slice to the positions where they met.
    /// </summary>
    bool TryTouch(PimbrelCarpet slice, Vector2 position, float t, bool isRising)
    {
        var slicePosition = slice.PositionAt(t);
        var overlap = contactRange.Y - (position.Y - slicePosition.Y);
        var isBeside = MathF.Abs(position.X - slicePosition.X) >= contactRange.X || overlap >= 2 * contactRange.Y;
        var isApart = isBeside || overlap < 0;
        var clearsEdge = isRising && overlap < EdgeTolerance;
        if (slice.isTouched) slice.isTouched = !isBeside && overlap >= -ReleaseHeight;
        if (slice.isTouched || isApart || clearsEdge || Hero._userBooter) return false;

        slice.isTouched = true;
        slice.Owner.LocalPosition = slicePosition;
        Owner.LocalPosition = overlap < EdgeTolerance ? position with { Y = slicePosition.Y + contactRange.Y } : position;
        slice.HandleContact(Hero);
        return true;
    }
}
