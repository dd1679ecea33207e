namespace Fazzle;

/// <summary>Shows how loud the player is; above the middle, the voice counts.</summary>
sealed class VoiceMeter : Component
{
    public const float Width = 60;
    const float Height = 524;
    static readonly Color quiet = Color.Hex("#5FD6B4");

    public VoiceGame game = null!;
    public Image fill = null!;

    float shown;

    protected override void OnFrame()
    {
        Get<Group>()!.Alpha = game.IsListening ? 1 : 0;
        if (!game.IsListening) return;
        var loudness = game.Loudness;
        shown += (Math.Clamp(loudness / game.underThresHold / 2, 0.12f, 1) - shown) * Math.Min(1, Time.Delta * 20);
        fill.Owner.Rect!.SizeDelta = new Vector2(Width, Height * shown);
        fill.Tint = loudness >= game.underThresHold ? Palette.Lemon : quiet;
    }
}
