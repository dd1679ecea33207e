namespace Foundation;

/// <summary>Remembers the end time that a countdown's label has already reported since it was last shown.</summary>
sealed class ReportedEnd : Component
{
    public long? End { get; set; }

    protected override void OnEnable() => End = null;
}
