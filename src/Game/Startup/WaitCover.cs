/// <summary>The please-wait cover over everything while an advertisement or a purchase begins.</summary>
static class WaitCover
{
    public static SceneObject Build(SceneObject parent)
    {
        var cover = parent.UiFill("PopupShowFirstAds");
        cover.ActiveSelf = false;
        cover.UiFill("Ground").Add<Image>(i => i.Tint = Palette.Plum with { A = 0.88f });
        cover.Ui("Words", 0, -190, 700, 80).Words("loading", 52, Color.White, outline: 8);
        cover.Ui("Hero", 0, 20, 300, 314).Figure("art/hero/hero", "jump_1").Get<RigRenderer>()!.Unscaled = true;
        return cover;
    }
}
