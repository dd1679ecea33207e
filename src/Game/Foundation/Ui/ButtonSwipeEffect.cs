/// <summary>
/// Turns the content of a horizontal scroll view into a carousel: the nearest item snaps to the centre, the others are smaller.
/// </summary>
public sealed class ButtonSwipeEffect : Component
{
    const float SnapTolerance = 0.01f;

    public required ScrollView scrollbar;
    public int transitionSpeed = 5;

    /// <summary>Scale of the items that aren't in the centre.</summary>
    public float neighborReductionPercentage = 0.5f;

    /// <summary>Speed below which a scroll snaps, in content lengths per second.</summary>
    public float scrollStopSpeed = 0.1f;

    /// <summary>Whether a released scroll slows down before it snaps.</summary>
    public bool scrollWhenReleased = true;

    float scrollbarValue;
    int selected;

    float subivisionDistance => 1f / Math.Max(Owner.Children.Count - 1, 1);

    protected override void OnStart()
    {
        for (var i = 0; i < Owner.Children.Count; i++) Owner.Children[i].LocalScale = new Vector2(ScaleOf(i));
    }

    protected override void OnLateFrame()
    {
        if (Owner.Children.Count == 0 || Time.UnscaledDelta <= 0) return;
        var value = scrollbar.ScrollPosition.X;
        var speed = MathF.Abs(value - scrollbarValue) / Time.UnscaledDelta;
        if (Input.IsHeld || (scrollWhenReleased && speed > scrollStopSpeed && scrollbar.Velocity != Vector2.Zero))
        {
            selected = Math.Clamp((int)MathF.Round(value / subivisionDistance), 0, Owner.Children.Count - 1);
        }
        else if (MathF.Abs(value - selected * subivisionDistance) > SnapTolerance * subivisionDistance)
        {
            var next = float.Lerp(value, selected * subivisionDistance, FractionPerFrame(transitionSpeed));
            scrollbar.ScrollPosition = scrollbar.ScrollPosition with { X = next };
        }

        scrollbarValue = scrollbar.ScrollPosition.X;
        for (var i = 0; i < Owner.Children.Count; i++)
        {
            var item = Owner.Children[i];
            item.LocalScale = Vector2.Lerp(item.LocalScale, new Vector2(ScaleOf(i)), FractionPerFrame(2 * transitionSpeed));
        }
    }

    float ScaleOf(int item) => item == selected ? 1 : neighborReductionPercentage;

    static float FractionPerFrame(float speed) => Math.Clamp(Time.UnscaledDelta * speed, 0, 1);
}
