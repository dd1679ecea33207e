using Pimbrel;

namespace Hub;

/// <summary>Layout of a task's card in the build popup.</summary>
static class TaskCardLayout
{
    public const string Template = "UI/UiBuildButton";
    public const float Height = 300;

    const float Width = 790;

    public static void Build(SceneObject card)
    {
        card.MakeRect().SizeDelta = new Vector2(Width, Height);
        card.Picture("art/ui/card");
        var icon = card.UiAt("Picture", 24, 30, 240, 240).Picture("art/ui/slot-normal")
            .UiFill("Icon", 14).Picture("art/hub/cards/chapter-1-task-1");
        var title = card.UiAt("Title", 288, 24, 470, 62).Text("", 48, align: Align.Left);
        var detail = card.UiAt("Detail", 288, 86, 470, 88).Text("", 33, Color.Hex("#7A5C80"), align: Align.Left, wrap: true, bold: false);

        var kind = card.UiAt("Kind", 286, 186, 88, 88).Picture("art/ui/icon-hammer").With(k => k.Get<Image>().KeepProportions = true);
        var price = card.UiAt("Price", 386, 200, 120, 60).Text("", 52, Color.White, outline: 9, align: Align.Left);

        var button = card.UiAt("Build", 508, 180, 256, 104).Picture("art/ui/button-leaf").OnTap(null);
        button.Get<Image>().BorderScale = 0.86f;
        button.GuideMarker("vt3");
        var buttonText = button.UiFill("Text", new Border(24, 16, 24, 10)).Text("", 48, Color.White, outline: 8);
        var done = card.UiAt("Done", 590, 180, 104, 104).Picture("art/ui/badge-done");
        done.ActiveSelf = false;

        card.Add(new UIBuildButton
        {
            done = done,
            doneBackground = Assets.Sprite("art/ui/card-done"),
            Build = button.Get<Button>(),
            button = button.Get<Image>(),
            text = title.Get<Label>(),
            Detail = detail.Get<Label>(),
            Heart = price.Get<Label>(),
            textBtn = buttonText.Get<Label>(),
            Icon = icon.Get<Image>(),
            imageBtn = kind.Get<Image>(),
            sprites = [Assets.Sprite("art/ui/button-fog"), Assets.Sprite("art/ui/button-leaf")],
            spriteBtn =
            [
                Assets.Sprite("art/ui/icon-hammer"),
                Assets.Sprite("art/hub/medals/emblem-jump"),
                Assets.Sprite("art/hub/medals/emblem-merge"),
                Assets.Sprite("art/hub/medals/emblem-fishing"),
            ],
        });
    }
}
