namespace Engine;

/// <summary>Fades or blocks its object and everything below that together.</summary>
public sealed class Group : Component
{
    public float Alpha { get; set; } = 1;
    public bool Interactable { get; set; } = true;

    /// <summary>Whether pointers can hit the object or anything below it; otherwise they pass through to what is behind.</summary>
    public bool TakesPointers { get; set; } = true;

    /// <summary>Returns whether all groups on an object and its ancestors allow interaction.</summary>
    internal static bool Allows(SceneObject? item)
    {
        for (; item != null; item = item.Parent)
        {
            if (item.GetOrNull<Group>() is { IsOn: true, Interactable: false })
                return false;
        }
        return true;
    }
}
