using duzero.sdk;

namespace Startup;

/// <summary>Layout of the language question: a list of languages and a button that confirms the choice.</summary>
static class LanguageLayout
{
    const float RowWidth = 360, RowHeight = 132, Gap = 20;

    static int Rows => (Languages.All.Length + 1) / 2;

    public static float Height => 460 + Rows * (RowHeight + Gap);

    public static void Build(SceneObject popup)
    {
        var done = Fill(popup.Window("language_title", 900, Height, frame: "popup-2", ribbon: "ribbon-tangerine"));
        popup.Add(new WrapperChoiseLang { btClose = done.UseForBackKey() });
    }

    /// <summary>Adds the languages to a window. Returns the button that confirms the choice.</summary>
    public static Button Fill(SceneObject window)
    {
        window.Ui("Words", 0, -150, 700, 70, new Vector2(0.5f, 1)).TextByKey("language_text", 44);
        var list = window.Ui("List", 0, -210, 740, Rows * (RowHeight + Gap), new Vector2(0.5f, 1), new Vector2(0.5f, 1))
            .Grid(2, new Vector2(Gap), new Vector2(RowWidth, RowHeight));
        var rows = Array.ConvertAll(Languages.All, language => (language.Code, AddRow(list, language.Code, language.Name)));
        var done = window.TextButton("Done", 0, 150, 420, 150, "leaf", "done", anchor: new Vector2(0.5f, 0)).Tappable().Get<Button>();
        window.Parent!.Add(new ChooseLanguageCtr
        {
            DoneBtn = done,
            rows = rows,
            sprites = [Assets.Sprite("art/ui/card"), Assets.Sprite("art/ui/card-done")],
        });
        return done;
    }

    static Button AddRow(SceneObject list, string code, string name)
    {
        var row = list.Ui(code, width: RowWidth, height: RowHeight).Picture("art/ui/card");
        row.UiFill("Text", 24).Text(name, 42);
        return row.Tappable().Get<Button>();
    }
}
