namespace Engine;

/// <summary>Fades and blocks everything below it together.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;
    public bool TakesPointers { get; set; } = true;
}
