using Pimbrel;

namespace Hub;

/// <summary>Layout of the title and buttons over an earlier chapter that is being viewed.</summary>
static class OldChapterLayout
{
    public static SceneObject Build(SceneObject canvas)
    {
        var panel = canvas.UiFill("OldChapter");
        panel.ActiveSelf = false;
        var ribbon = panel.UiAt("Name", 150, 40, 780, 150).Picture("art/ui/ribbon-tangerine");
        var name = ribbon.Ui("Text", 0, 13, 520, 80).Text("", 52, Color.White, outline: 8);
        var bottom = new Vector2(0.5f, 0);
        var back = panel.TextButton("Return", -230, 170, 430, 140, "sky", "chapter_return", "icon-back", bottom);
        var replay = panel.TextButton("Again", 230, 170, 430, 140, "lemon", "chapter_watch", "icon-replay", bottom);
        panel.Add(new BackToCurChapter
        {
            returnBtn = back.Get<Button>(),
            representBtn = replay.Get<Button>(),
            chapterName = name.Get<Label>(),
        });
        return panel;
    }
}
