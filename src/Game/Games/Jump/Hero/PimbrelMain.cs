namespace PimbrelJump;

/// <summary>The hero: hops on a tap, applies what a slice judged of a landing, dies, and flies with the pelican.</summary>
public sealed partial class PimbrelMain : Component
{
    public static PimbrelMain? Instance { get; private set; }

    public FlyPimbrel _pimbrelFly = FlyPimbrel.NONE;

    /// <summary>A hop rises jumpHeight / gravityScale units.</summary>
    public float jumpHeight = 2.5f, gravityScale = 2;

    /// <summary>Units a second, up positive.</summary>
    public float verticalVelocity;

    /// <summary>Speed at which a hop begins.</summary>
    public float velocity;

    /// <summary>No hop pulls him: he stands, is dead or flies.</summary>
    public bool isGrounded;

    /// <summary>A hop is under way, and taps are ignored.</summary>
    public bool isMoving;
    public bool gameOverCalled, isLanding;

    /// <summary>A rocket flight carries him; slices made meanwhile race to the middle.</summary>
    public bool _userBooter;
    public RigRenderer skeletonAnimation = null!;
    public Body rb = null!;
    public Particles landing_fx_perfect = null!, landing_fx = null!, hitLeft = null!, hitRight = null!, combo = null!;
    public Particles FxHightScore = null!, FxHightScore1 = null!, FxHightScoreBackGround = null!;
    public Particles comboFly = null!, changeSkinPimbrel = null!;
    public SceneObject pelican = null!, targetPosPelican = null!, startPosPelican = null!, endPosPelican = null!;

    public void ClickToJump() { }
    public void StopMove() { }

    /// <summary>The side is 1 when the killer came from the right, else -1.</summary>
    public void Die(int side) { }
    public void MoveUpBooster(int steps) { }
    public void LandingSuccessful(SceneObject slice) { }
    public void PlayFx() { }
    public void PlayFxCombo() { }
    public void EndFxCombo() { }
    public void PlayFxHightScoreBackGround() { }
    public void PlayFxHightScore() { }
}
