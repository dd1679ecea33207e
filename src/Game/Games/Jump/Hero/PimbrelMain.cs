namespace PimbrelJump;

/// <summary>The hero: hops on a tap, lands, dies, and flies with the pelican.</summary>
public sealed partial class PimbrelMain : SceneSingleton<PimbrelMain>
{
    /// <summary>Size of the hero's collision box, which is lower than two slices and as wide as the hero's feet.</summary>
    public static readonly Vector2 Size = new(0.5f, 0.9f);

    public FlyPimbrel _pimbrelFly = FlyPimbrel.NONE;
    public RigRenderer skeletonAnimation = null!;
    public HeroAnimator animator = null!;
    public Body rb = null!;

    /// <summary>Detects contacts with the slices while it is on.</summary>
    public SliceContacts contacts = null!;

    protected override void OnStart() => SetHop(jumpHeight, gravityScale);

    /// <summary>Height at which the hero stands on the tower, unaffected by the current hop.</summary>
    public float StandingHeight =>
        Game.oldCarpet.Exists() ? Game.oldCarpet.LocalPosition.Y + (PimbrelCarpet.Size.Y + Size.Y) / 2 : Owner.LocalPosition.Y;

    static GameManager Game => GameManager.Instance!;
    static AudioController Sounds => AudioController.Instance!;

    /// <summary>Turns the hero to a side: 1 is right, -1 left.</summary>
    void Face(int side) => skeletonAnimation.Owner.LocalScale = new Vector2(side, 1);
}
