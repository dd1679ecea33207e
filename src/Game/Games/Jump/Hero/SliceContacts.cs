namespace PimbrelJump;

/// <summary>
/// Tells the slices when the hero touches them. It sweeps both along their paths since the last frame, so the same hop
/// ends the same at every frame rate: nothing tunnels through, and a hero who comes down on a slice stands on it.
/// </summary>
public sealed class SliceContacts : Component
{
    const float StepSeconds = 1 / 240f;

    /// <summary>How far his feet may be below a slice's top edge and still clear it.</summary>
    const float Forgiven = 0.08f;

    /// <summary>How far he must rise above a slice before he can touch it again.</summary>
    const float Lifted = 0.02f;

    static readonly Vector2 reach = (PimbrelMain.Size + PimbrelCarpet.Size) / 2;

    public PimbrelMain hero = null!;
    public PimbrelCarpet floor = null!;

    Vector2 lastPlace;

    protected override void OnEnable() => lastPlace = Owner.LocalPosition;

    protected override void OnLateFrame()
    {
        // A popup may have paused the game in this very frame; a contact could open another one on top of it.
        if (Time.Delta == 0 || Time.Scale == 0) return;
        Follow();
        lastPlace = Owner.LocalPosition;
        floor.NotePlace();
        foreach (var slice in SpawnCarpet.Instance!.listCarpet) slice.NotePlace();
    }

    void Follow()
    {
        var to = Owner.LocalPosition;
        var steps = (int)MathF.Ceiling(Time.Delta / StepSeconds);
        var slices = SpawnCarpet.Instance!.listCarpet;
        for (var step = 1; step <= steps; step++)
        {
            var share = step / (float)steps;
            var place = Vector2.Lerp(lastPlace, to, share);
            var isRising = place.Y > lastPlace.Y;
            if (Meets(floor, place, share, isRising)) return;
            for (var i = slices.Count - 1; i >= 0; i--)
                if (Meets(slices[i], place, share, isRising))
                    return;
        }
    }

    /// <summary>Returns whether a contact begins at this step, and if so, moves both to where it happened.</summary>
    bool Meets(PimbrelCarpet slice, Vector2 place, float share, bool isRising)
    {
        var other = slice.PlaceAt(share);
        var below = reach.Y - (place.Y - other.Y);
        var isBeside = MathF.Abs(place.X - other.X) >= reach.X || below >= 2 * reach.Y;
        if (slice.isTouched) slice.isTouched = !isBeside && below >= -Lifted;
        if (slice.isTouched || isBeside || below < 0 || isRising && below < Forgiven || hero._userBooter) return false;
        slice.isTouched = true;
        slice.Owner.LocalPosition = other;
        Owner.LocalPosition = below < Forgiven ? place with { Y = other.Y + reach.Y } : place;
        slice.Meet(hero);
        return true;
    }
}
