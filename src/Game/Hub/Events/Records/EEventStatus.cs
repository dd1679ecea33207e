/// <summary>The phase of an event.</summary>
public enum EEventStatus
{
    /// <summary>Announced.</summary>
    StartPreview,
    Active,

    /// <summary>Over, but its results are still shown.</summary>
    EndPreview,
    Close,
}
