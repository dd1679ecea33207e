namespace Engine;

/// <summary>Fades and blocks everything below it together.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;

    /// <summary>Off lets pointers pass through to what lies behind.</summary>
    public bool TakesPointers { get; set; } = true;

    /// <summary>Whether no group at or above an object forbids its use.</summary>
    internal static bool Allows(SceneObject? item)
    {
        for (; item != null; item = item.Parent)
            if (item.Get<Group>() is { IsOn: true, Interactable: false })
                return false;
        return true;
    }
}
