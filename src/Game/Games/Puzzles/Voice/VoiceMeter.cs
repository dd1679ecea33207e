namespace Fazzle;

/// <summary>Shows how loud the player is; above the centre, the voice counts.</summary>
sealed class VoiceMeter : Component
{
    public const float Width = 60;
    const float Height = 524, MinFill = 0.12f, FillSpeed = 20;

    static readonly Color quietTint = Color.Hex("#5FD6B4");

    public required VoiceGame game;
    public required Image fill;

    float fillAmount;

    protected override void OnFrame()
    {
        Get<Group>().Alpha = game.IsListening ? 1 : 0;
        if (!game.IsListening) return;
        var loudness = game.Loudness;
        var targetAmount = Math.Clamp(loudness / game.underThresHold / 2, MinFill, 1);
        fillAmount += (targetAmount - fillAmount) * Math.Min(1, Time.Delta * FillSpeed);
        fill.Owner.Rect.SizeDelta = new Vector2(Width, Height * fillAmount);
        fill.Tint = loudness >= game.underThresHold ? Palette.Lemon : quietTint;
    }
}
