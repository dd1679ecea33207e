namespace PimbrelJump;

/// <summary>A slice of cake: slides in, judges how the hero meets it, and carries gifts and the perfect streak.</summary>
public partial class PimbrelCarpet : Component
{
    /// <summary>Height of a slice, the step of the tower.</summary>
    public const float CarpetHeight = 0.4944128f;

    public Ease easeType = Ease.Linear;

    /// <summary>Seconds of the present slide.</summary>
    public float moveTime;
    public RigRenderer fxBreakShield = null!;

    /// <summary>It has not touched the hero since it set out.</summary>
    public bool isMoving;

    /// <summary>It still travels.</summary>
    public bool islife = true;
    public bool isRight;
    public Vector2 startPosition, targetPosition;
    public RigRenderer skeletonAnimation = null!;
    public SceneObject body = null!, giftCarpet = null!, rod = null!;

    /// <summary>0 plain, 3 made while a gift was pending, 4 fading.</summary>
    public int type;
    public bool isUpperFadeCarpet, fadeStarted, apper;
    public float fadeTime, fadeDuration;
    public bool checkSkin, checkShield, checkRocket;

    /// <summary>It was sent back, and the run waits until it meets the hero again.</summary>
    public bool checkBack;

    public void MoveToCenter(Vector2 startPos, Vector2 targetPos, float time) { }
    public void MoveToCenter(Vector2 startPos, Vector2 targetPos) { }
    public void StopMove() { }
    public void MoveBack(float time) { }
}
