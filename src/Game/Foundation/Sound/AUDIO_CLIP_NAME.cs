/// <summary>Sound effects of the shared user interface. The game uses only the end of a countdown.</summary>
public static class AUDIO_CLIP_NAME
{
    public const string CLICK_BUTTON = "SFX_UI_Button_Click";
    public const string SOUND_COUNTDOWN_CLOCK = "SFX_CountDown_Clock";
    public const string End_COUNTDOWN_CLOCK = "SFX_End_CountDown";
}
