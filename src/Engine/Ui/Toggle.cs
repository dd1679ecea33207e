/*
 * Flips a flag on a click if Interactable and the group permit it; the setter ignores an unchanged
 * value and otherwise updates the mark before calling Changed.
 */
namespace Engine;

/// <summary>A switch that a tap toggles; its mark is visible while it is on.</summary>
public sealed class Toggle : Component, IPointerClick
{
    bool isChecked;

    public SceneObject? Mark { get; set; }
    public bool Interactable { get; set; } = true;
    public Action<bool>? Changed { get; set; }

    public bool IsChecked
    {
        get => isChecked;
        set
        {
            if (isChecked == value) return;
            isChecked = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    void IPointerClick.PointerClick(in PointerEvent e)
    {
        // Code that sets IsChecked directly bypasses both conditions.
        if (Interactable && Group.Allows(Owner)) IsChecked = !isChecked;
    }

    protected override void OnEnable() => Show();

    void Show()
    {
        if (Mark.Exists()) Mark.ActiveSelf = isChecked;
    }
}
