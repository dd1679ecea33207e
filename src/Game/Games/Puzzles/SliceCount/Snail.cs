namespace Fazzle;

/// <summary>Sits or crawls on the food; its shell is harder than the knife.</summary>
sealed class Snail : Component
{
    const float HalfWidth = 0.3f, Afraid = 0.75f;

    /// <summary>Units a second; below 0 to the left.</summary>
    public float speed;

    /// <summary>Within these it crawls.</summary>
    public float left, right;

    /// <summary>What it draws in when the knife comes near.</summary>
    public SceneObject head = null!, knife = null!;

    bool isHit;

    public bool IsUnder(float x) => MathF.Abs(x - Owner.Position.X) < HalfWidth;

    public void Clang()
    {
        isHit = true;
        SoundManager.Instance.PlaySFX("Rock");
        Owner.PunchScale(0.2f, 0.4f, 4);
        Owner.JumpTo(Owner.Position, 0.25f, 1, 0.4f);
    }

    protected override void OnFrame()
    {
        if (isHit) return;
        var isAfraid = MathF.Abs(knife.Position.X - Owner.Position.X) < Afraid;
        var share = Math.Min(1, Time.Delta * 12);
        head.LocalScale += (new Vector2(isAfraid ? 0.25f : 1) - head.LocalScale) * share;
        if (speed == 0 || isAfraid) return;
        Owner.Position += new Vector2(speed * Time.Delta, 0);
        if (Owner.Position.X < left && speed < 0 || Owner.Position.X > right && speed > 0) speed = -speed;
        Owner.LocalScale = new Vector2(speed > 0 ? 1 : -1, 1);
    }
}
