using Hub;

namespace PimbrelMain;

using Pimbrel;

/// <summary>Layout of the tab with all chapters.</summary>
static class StoryLayout
{
    const float RowWidth = 960, RowHeight = 322;

    public static StotyUI Build(SceneObject tab, Follow story)
    {
        tab.UiFill("Background").Picture("art/hub/backgrounds/tab-story", takesPointers: true);
        tab.TabTitle("tab_story", "ribbon-tangerine");
        var rows = tab.UiFill("List", new Border(0, 180, 0, 310)).Scrolled().Column(20, padding: new Border(0, 34, 0, 12), fit: true);
        rows.Add<ListEntrance>();
        var template = Row(tab);
        template.Owner.ActiveSelf = false;
        return tab.Add(new StotyUI { content = rows, storyBtn = template, chapters = story.listChapter });
    }

    static StoryBtn Row(SceneObject tab)
    {
        var row = tab.Ui("Row", width: RowWidth, height: RowHeight).Picture("art/ui/panel-cream").OnTap(null);
        var image = row.UiAt("Picture", 30, 26, 360, 270).Picture("art/hub/thumbs/chapter-1");
        var locked = image.Ui("Lock", 0, 0, 140, 140).Picture("art/ui/icon-lock");
        var number = row.UiAt("Number", 424, 34, 500, 60).Text("", 42, Color.Hex("#DE7420"), align: Align.Left);
        var name = row.UiAt("Name", 424, 88, 500, 110).Text("", 43, align: Align.Left, wrap: true);
        var progress = row.UiAt("Progress", 424, 220, 500, 62).Picture("art/ui/bar-frame");
        var fill = progress.Bar("art/ui/bar-fill-leaf", Border.All(9));
        var count = progress.UiFill("Count").Text("", 38, Color.White, outline: 7);
        var done = row.UiAt("Done", 424, 206, 420, 90);
        done.Ui("Mark", -165, 0, 88, 88).Picture("art/ui/badge-done");
        done.Ui("Text", 50, 0, 320, 60).TextByKey("chapter_done", 44, Color.Hex("#4FA033"), align: Align.Left);
        return row.Add(new StoryBtn
        {
            icon = image.Get<Image>(),
            chapterTxt = number.Get<Label>(),
            nameChapterTxt = name.Get<Label>(),
            processTxt = count.Get<Label>(),
            processBar = fill,
            processObj = progress,
            completeObj = done,
            lockObj = locked,
        });
    }
}
