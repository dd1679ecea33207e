namespace PimbrelJump;

/// <summary>The finish tape, which also marks the old best score; it breaks once.</summary>
public sealed class LineScore : Component
{
    public static LineScore? Instance { get; private set; }

    public RigRenderer _animationLineScore = null!;

    public void Win() { }

    protected override void OnCreate()
    {
        if (!Instance.Exists()) Instance = this;
    }

    protected override void OnDestroy()
    {
        if (Instance == this) Instance = null;
    }
}
