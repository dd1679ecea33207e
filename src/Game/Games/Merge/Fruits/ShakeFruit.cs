/// <summary>Shakes its object for a while. Nothing in the game uses this.</summary>
public sealed class ShakeFruit : Component
{
    public float shakeDuration = 1;
    public float shakeAmount;
    public float decreaseFactor = 1;
    public Vector2 originalPosition;
    public bool isshaking;

    public void ShakeButton()
    {
        shakeDuration = 1;
        isshaking = true;
    }

    protected override void OnStart() => originalPosition = Owner.Position;

    protected override void OnFrame()
    {
        if (!isshaking) return;
        if (shakeDuration > 0)
        {
            // The square root spreads the positions evenly over a circle.
            var distance = shakeAmount * MathF.Sqrt(Dice.Shared.NextSingle());
            Owner.Position = originalPosition + distance * Angles.Direction(Dice.Between(0, 360));
            shakeDuration -= Time.Delta * decreaseFactor;
            return;
        }
        shakeDuration = 0;
        isshaking = false;
        Owner.Position = originalPosition;
    }
}
