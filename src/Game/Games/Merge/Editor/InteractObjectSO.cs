namespace Pomzig;

/// <summary>An entry of the editor's catalogue that can be handled in the jar.</summary>
public class InteractObjectSO : ItemObjectSO;
