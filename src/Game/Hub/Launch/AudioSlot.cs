namespace Hub;

/// <summary>The slot that a game reserves for an audio ad. The ad ends with the game.</summary>
public static class AudioSlot
{
    /// <summary>Above the game, below its dialogs.</summary>
    const int Order = 15;
    const float Size = 124;

    /// <summary>
    /// Adds the slot at an offset from the centre. By default it is beside the corner button, where most games have room.
    /// </summary>
    public static SceneObject AddAudioSlot(this SceneObject game, float x = 270, float y = 880)
    {
        var slot = game.Layer("AudioAd", Order).Ui("Slot", x, y, Size, Size);
        if (PimbrelMain.UIManager.Instance is { } hub) hub.rectAudio = slot;
        return slot;
    }
}
