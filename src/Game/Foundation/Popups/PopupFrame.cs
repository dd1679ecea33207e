namespace Foundation;

/// <summary>The shared popup window: a frame on a dimmed backdrop, with a title on a ribbon and a close button.</summary>
public static class PopupFrame
{
    /// <summary>
    /// Fills the popup with a dimmed backdrop and adds a window in the centre, which is animated when the popup is shown.
    /// The title is a text key. Without a close action, there is no close button.
    /// </summary>
    public static SceneObject Window(this SceneObject popup, string titleKey, float width, float height, Action? close = null,
        string frame = "popup-1", string ribbon = "ribbon-strawberry")
    {
        popup.FillParent();
        // Also covers the bars beside the game view; otherwise a tap there would start a game behind the popup.
        var backdrop = popup.UiFill("Ground", ScreenPieces.FullWindow);
        backdrop.Add(new Image { Tint = Palette.Backdrop });

        var window = popup.Ui("Window", 0, 0, width, height).Picture("art/ui/" + frame, takesPointers: true);
        window.Ui("Ribbon", 0, -15, width - 120, 170, anchor: new Vector2(0.5f, 1)).Picture("art/ui/" + ribbon)
            .Ui("Title", 0, 15, width - 320, 90).TextByKey(titleKey, 58, Color.White, outline: 8);
        popup.Add(new PopupRoot { Ground = backdrop, Window = window });
        if (close != null)
        {
            window.Ui("Close", -34, -36, 112, 112, anchor: Vector2.One).Picture("art/ui/button-close").OnTap(close).Get<Button>()
                .UseForBackKey();
        }
        return window;
    }

    /// <summary>Makes a popup's window grow from nothing when it opens and shrink again when it closes.</summary>
    public static PopupRoot Growing(this SceneObject popup, float seconds = 0.5f)
    {
        var root = popup.Get<PopupRoot>();
        root.StartScale = 0;
        root.Duration = seconds;
        root.CloseFraction = 1;
        return root;
    }

    /// <summary>
    /// Delays the buttons of a window that opens by itself during a game, so that the player notices it before they respond.
    /// </summary>
    public static SceneObject DelayTaps(this SceneObject window)
    {
        window.FindAbove<PopupRoot>()!.TapDelay = 0.6f;
        return window;
    }

    /// <summary>Returns the label on a window's ribbon.</summary>
    public static Label Title(this SceneObject window) => window.Get("Ribbon/Title").Get<Label>();

    /// <summary>Lets the back key press a button of a popup.</summary>
    public static Button UseForBackKey(this Button button)
    {
        button.Owner.FindAbove<PopupRoot>()!.BackKeyButtons.Add(button);
        return button;
    }
}
