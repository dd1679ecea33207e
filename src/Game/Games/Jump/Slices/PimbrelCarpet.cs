namespace PimbrelJump;

/// <summary>A slice of cake: slides in, decides whether the hero lands on it, and carries gifts and the perfect streak.</summary>
public partial class PimbrelCarpet : Component
{
    /// <summary>Height of a slice, by which each slice raises the tower.</summary>
    public const float CarpetHeight = 0.4944128f;

    /// <summary>The kind of a slice without a gift.</summary>
    public const int Plain = 0;

    /// <summary>The kind of a slice that was made while a gift was pending.</summary>
    public const int WithGift = 3;

    /// <summary>The kind of a slice that fades on its way.</summary>
    public const int Fading = 4;

    public static readonly Vector2 Size = new(2.2f, CarpetHeight);

    /// <summary>Starting position of the mitt's holder, relative to the slice.</summary>
    public static readonly Vector2 StickPosition = new(1.892f, -0.07f);

    public required RigRenderer skeletonAnimation;

    /// <summary>The shards of a shield; all slices share them.</summary>
    public required RigRenderer fxBreakShield;
    public required SceneObject body, giftCarpet;

    /// <summary>The mitt that pushes the slice, on its holder.</summary>
    public required SceneObject rod;

    /// <summary>The point below the centre from which the angle of a landing is measured.</summary>
    public required SceneObject landingMark;

    /// <summary>Lights up when a wave of the perfect streak runs down the tower.</summary>
    public required Effect fxPerfectStreak;

    /// <summary>Sequence number, which grows from slice to slice.</summary>
    public int number;

    /// <summary><see cref="Plain"/>, <see cref="WithGift"/> or <see cref="Fading"/>.</summary>
    public int type;
    public bool isRight;
    public bool isUpperFadeCarpet;
    public bool checkSkin, checkShield, checkRocket;

    static GameManager Game => GameManager.Instance!;
    static AudioController Sounds => AudioController.Instance!;

    /// <summary>Mirrors the slice for the side from which it comes.</summary>
    public void Mirror(bool fromRight)
    {
        isRight = fromRight;
        Owner.LocalScale = new Vector2(fromRight ? 1 : -1, 1);
    }

    /// <summary>Shows the cake without a gift.</summary>
    public void ResetDisplay()
    {
        giftCarpet.ActiveSelf = false;
        body.ActiveSelf = true;
    }
}
