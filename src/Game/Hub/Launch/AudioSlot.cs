/// <summary>The place that a game leaves to a spoken advertisement, which ends with the game.</summary>
public static class AudioSlot
{
    /// <summary>Over what is played, below what asks the player something.</summary>
    const int Order = 15;
    const float Size = 124;

    /// <summary>By its distance from the middle; most games have room beside the button of the corner.</summary>
    public static SceneObject AddAudioSlot(this SceneObject game, float x = 270, float y = 880)
    {
        var slot = game.Layer("AudioAd", Order).Ui("Slot", x, y, Size, Size);
        if (PimbrelMain.UIManager.Instance.OrNull() is { } hub) hub.rectAudio = slot;
        return slot;
    }
}
