namespace PimbrelJump;

/// <summary>Orders the next slice and keeps those that still slide, to stop, send back and resume them together.</summary>
public sealed class SpawnFactory : Component
{
    public static SpawnFactory? Instance { get; private set; }

    /// <summary>How the next slice hides: it fades, it crosses above the tower, it begins hidden.</summary>
    public bool _fade, fadeUpper, _apper;
    public List<PimbrelCarpet> listCapertCurrent = [];
    public float timeMove;

    public void SpawnCarpetFactoty(float valueTimeMove) { }
    public void StopAllCarpetIsLife() { }
    public void MoveBackAllCarpet() { }
    public void PlayAllCarpetIsLife() { }
    public void Clear() => listCapertCurrent.Clear();
}
