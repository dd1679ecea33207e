namespace PimbrelJump;

/// <summary>The end of a run: pays what it earned, once, and leads home.</summary>
public sealed partial class PanelGameOver : Component
{
    public void Initialize() { }
}
