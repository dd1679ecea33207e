namespace Pimbrel;

/// <summary>Leads from a finished chapter into the next.</summary>
public sealed partial class NextChapter : Component;
