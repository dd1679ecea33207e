namespace Pimbrel;

/// <summary>The card of a task in the build popup.</summary>
public sealed partial class UIBuildButton : Component;
