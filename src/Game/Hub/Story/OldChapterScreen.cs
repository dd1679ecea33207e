using Pimbrel;

/// <summary>Layout of what lies over an earlier chapter on show.</summary>
static class OldChapterScreen
{
    public static SceneObject Build(SceneObject canvas)
    {
        var panel = canvas.UiFill("OldChapter");
        panel.ActiveSelf = false;
        var name = panel.UiAt("Name", 150, 40, 780, 150).Picture("art/ui/ribbon-tangerine").Ui("Text", 0, 13, 520, 80).Text("", 52, Color.White, outline: 8);
        var back = Button(panel, "Return", -230, "button-sky", "icon-back", "chapter_return");
        var again = Button(panel, "Again", 230, "button-lemon", "icon-replay", "chapter_watch");
        panel.Add<BackToCurChapter>(b => (b.returnBtn, b.representBtn, b.chapterName) = (back, again, name.Get<Label>()!));
        return panel;
    }

    static Button Button(SceneObject panel, string name, float x, string look, string icon, string words)
    {
        var button = panel.Ui(name, x, 170, 430, 140, anchor: new Vector2(0.5f, 0)).Picture("art/ui/" + look).Icon("art/ui/" + icon, 70, -150, 4).OnTap(null);
        button.UiFill("Text", new Border(112, 20, 30, 12)).Words(words, 48, Color.White, outline: 8);
        return button.Get<Button>()!;
    }
}
