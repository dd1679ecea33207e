using System.Collections;
using Platform;

namespace duzero.sdk;

/// <summary>A button that cycles through the icons of another game and opens its page.</summary>
public sealed class PromoGame : Component
{
    const float ImageTime = 0.3f, LastImageTime = 3.5f;
    const int ImageSize = 100;

    public required Button uiBt;
    public required Image uiImg;

    /// <summary>Shown while the first image loads.</summary>
    public Sprite? spDefault;

    /// <summary>Whether an icon of the game has been shown.</summary>
    bool isLoadOk;

    /// <summary>All icons of the game, once they have loaded.</summary>
    Sprite?[]? images;
    Routine? cycle;

    public PromoGameOb? gameOb { get; private set; }

    public void intitGame(PromoGameOb g)
    {
        gameOb = g;
        isLoadOk = false;
        images = null;
        uiBt.Clicked = onclickOtherGame;
    }

    public void intitGame(Button bt, Image img, PromoGameOb g)
    {
        uiBt = bt;
        uiImg = img;
        intitGame(g);
    }

    /// <summary>Shows the game with the given icon, or loads its first one.</summary>
    public void show(Sprite? sp)
    {
        if (gameOb is not { listImgs.Count: > 0 } game) return;
        cycle?.Stop();
        if (sp != null)
        {
            ShowFirst(game, sp);
            return;
        }
        uiImg.Sprite = spDefault;
        ImageLoader.loadImageTexture(game.getImg(0), ImageSize, ImageSize, sprite =>
        {
            if (sprite != null && this.Exists() && gameOb == game) ShowFirst(game, sprite);
        });
    }

    public void onclickOtherGame()
    {
        if (gameOb == null) return;
        FIRhelper.Instance?.onClickPromoGame(gameOb);
        SDKManager.Instance?.onClickAd();
    }

    protected override void OnEnable()
    {
        if (isLoadOk && gameOb != null)
            Attribution.Service.RecordPromotion(gameOb.appid, FIRhelper.Campaign, FIRhelper.PromotionParameters);
        StartCycle();
    }

    void ShowFirst(PromoGameOb game, Sprite first)
    {
        uiImg.Sprite = first;
        isLoadOk = true;
        Owner.ActiveSelf = true;
        if (game.listImgs.Count < 2) return;
        var loaded = new Sprite?[game.listImgs.Count];
        loaded[0] = first;
        for (var i = 1; i < loaded.Length; i++)
        {
            var index = i;
            ImageLoader.loadImageTexture(game.getImg(i), ImageSize, ImageSize, sprite =>
            {
                loaded[index] = sprite;
                if (!this.Exists() || gameOb != game || !Array.TrueForAll(loaded, p => p != null)) return;
                images = loaded;
                StartCycle();
            });
        }
    }

    // Routines end when their screen closes, and the icons may finish loading after that.
    void StartCycle()
    {
        if (images == null || !IsLive) return;
        cycle?.Stop();
        cycle = Run(Cycle(images));
    }

    IEnumerator Cycle(Sprite?[] images)
    {
        while (true)
        {
            foreach (var sprite in images)
            {
                uiImg.Sprite = sprite;
                yield return Wait.Seconds(ImageTime);
            }
            yield return Wait.Seconds(LastImageTime);
        }
    }
}
