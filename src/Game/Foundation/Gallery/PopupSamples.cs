/*
 * Adds one panel with two buttons, one for a toast and one for a prize window. The window is built
 * on the canvas, not in the panel, so it can cover the whole screen. Its golden text consists of
 * two labels in exactly the same place, the brighter one masked to the upper half.
 */
namespace Foundation;

/// <summary>The shared popup window with a golden text, and a toast.</summary>
static class PopupSamples
{
    public static void Build(SceneObject list, SceneObject canvas)
    {
        var panel = list.Section("Popups", 300);
        PopupRoot? popup = null;
        panel.Sample("Window", -190, -35, OpenPrize, "grape", 320);
        panel.Sample("Message", 190, -35, static () => Toast.Show("no_ad"), "mint", 320);

        void OpenPrize()
        {
            // Built on the first tap and reused afterwards, so repeated taps do not pile up
            // windows.
            popup ??= Prize(canvas);
            popup.Open();
        }
    }

    static PopupRoot Prize(SceneObject canvas)
    {
        var popup = canvas.UiFill("Prize");
        // The close action looks up the PopupRoot when it runs, so it need not exist while the
        // window is being built.
        var window = popup.Window("shop_thanks", 860, 980, () => popup.Get<PopupRoot>().Close());
        window.Ui("Rays", 0, 90, 640, 640).Picture("art/ui/fx-rays").Add<lighting>();
        window.Ui("Crown", 0, 90, 360, 360).Picture("art/ui/icon-crown");
        Golden(window.Ui("Golden", 0, -290, 700, 200)).Initialize("Jackpot!");
        return popup.Get<PopupRoot>();
    }

    /// <summary>Adds text whose upper half is brighter.</summary>
    static GoldenText Golden(SceneObject parent)
    {
        var size = parent.Rect.Size;
        var letters = parent.UiFill("Letters").Text("", 150, Color.Hex("#FFB52E"), outline: 22);
        var upperHalf = parent.Ui("Upper half", 0, size.Y / 4, size.X, size.Y / 2);
        upperHalf.Add<Mask>();
        // The offset cancels that of the mask: at a height of 200 the mask sits 50 up and the text
        // 50 down inside it, so the two texts coincide.
        var shine = upperHalf.Ui("Shine", 0, -size.Y / 4, size.X, size.Y).Text("", 150, Color.Hex("#FFE58A"));
        return parent.Add(new GoldenText { txtVisual = letters.Get<Label>(), txtMask = shine.Get<Label>(), isIgnoreChangeFont = true });
    }
}
