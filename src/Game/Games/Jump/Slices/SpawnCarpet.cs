namespace PimbrelJump;

/// <summary>Makes the slices: draws their side and gifts, dresses them and sends them off.</summary>
public sealed partial class SpawnCarpet : Component
{
    public static SpawnCarpet? Instance { get; private set; }

    /// <summary>The next slice fades; it begins hidden; it crosses above the tower.</summary>
    public bool fade, apper, fadeUpper;

    /// <summary>Seconds into the slide when a fade begins, and its length.</summary>
    public float fadeTime, fadeDuration;

    /// <summary>Left, right.</summary>
    public List<SceneObject> spawnPosList = [];

    /// <summary>Whether the last slice came from the right.</summary>
    public bool curDimensity;
    public ControllerStone ControllerStone = null!;
    public List<PimbrelCarpet> listCarpet = [];
    public int leftOfRighth;
    public bool userBooter, checkStone;

    public void SpawnNewCarpet() { }
}
