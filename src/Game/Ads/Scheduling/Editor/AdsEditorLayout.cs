using duzero.sdk;

namespace Ads;

/// <summary>The panels of <see cref="AdsEditorCtr"/>: two that fill the screen until they are closed, and a small one.</summary>
static class AdsEditorLayout
{
    const int Order = 20_000;

    public static void Register() => Templates.Register(AdsEditorCtr.Template, editor =>
    {
        editor.MakeRect().SizeDelta = Canvas.Size;
        editor.Add(new Canvas { Order = Order });

        var root = editor.UiFill("Ads");
        var small = root.Ui("Rectangle").Picture("art/ui/panel-plum");
        small.UiFill("Text", 20).Text("Rectangle", 48, Color.White);

        var waiting = editor.UiFill("Waiting");
        waiting.ActiveSelf = false;
        var progress = waiting.Ui("Progress", 0, 0, 700, 200).Picture("art/ui/panel-plum");
        progress.ActiveSelf = false;
        progress.UiFill("Text", 20).Text("Loading ad …", 48, Color.White);

        editor.Add(new AdsEditorCtr
        {
            adsEditor = root,
            rectEditor = small.Rect,
            fullEditor = FullScreen(root, "Interstitial"),
            giftEditor = FullScreen(root, "Rewarded ad"),
            loadingAdsCtr = progress.Add<LoadingAdsCtr>(),
        });
        foreach (var panel in root.Children) panel.ActiveSelf = false;
    });

    static SceneObject FullScreen(SceneObject root, string name)
    {
        var panel = root.UiFill(name).Picture("art/ads/backdrop", Color.Hex("#FFD98A"), takesPointers: true);
        panel.Ui("Text", 0, 0, 900, 120).Text(name, 80, Color.White, outline: 10);
        panel.Ui("Close", -85, -85, 112, 112, Vector2.One).Picture("art/ui/button-close").OnTap(() => panel.ActiveSelf = false);
        return panel;
    }
}
