using Pimbrel;

namespace Hub;

/// <summary>Layout of the popup that leads to the next chapter.</summary>
static class NextChapterLayout
{
    public static (SceneObject Popup, NextChapter Component) Build(SceneObject popups, Action close)
    {
        var window = popups.HubPopup("NextChapter", "chapter_next", 900, 1120, close, "popup-2", "ribbon-tangerine");
        window.Ui("Glow", 0, 40, 760, 760).Picture("art/ui/fx-glow");
        window.Ui("Words", 0, 345, 720, 110).TextByKey("chapter_next_text", 42, wrap: true, bold: false);
        var image = window.Ui("Picture", 0, 50, 600, 450).Picture("art/hub/thumbs/chapter-2");
        var number = window.Ui("Number", 0, -222, 700, 70).Text("", 58, Color.White, outline: 10);
        var name = window.Ui("Name", 0, -290, 700, 60).Text("", 46);
        var next = window.TextButton("Go", 0, -420, 440, 150, "leaf", "continue");
        var popup = window.Parent!;
        return (popup, popup.Add(new NextChapter
        {
            nextChapter = next.Get<Button>(),
            chapterImage = image.Get<Image>(),
            textChapter = number.Get<Label>(),
            nameChapter = name.Get<Label>(),
        }));
    }
}
