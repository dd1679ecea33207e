/*
 * Adds one panel with two horizontally scrolled rows. Each row is built from ordinary pictures,
 * and a component then takes over its ScrollView for the special behaviour.
 */
namespace Foundation;

/// <summary>A carousel that snaps to its items, and an endless row.</summary>
static class RowSamples
{
    static readonly string[] avatars = ["01-bunny", "02-bear", "03-cat", "04-fox", "05-frog", "06-penguin", "07-owl", "08-pig"];

    public static void Build(SceneObject list)
    {
        var panel = list.Section("Rows", 700);
        var window = panel.Ui("Carousel", 0, 90, 900, 320);
        // The side padding is (900 - 330) / 2 = 285, which lets the first and last chapter reach
        // the centre of the window.
        var stage = window.Scrolled(horizontal: true).Row(0, padding: new Border(285, 0, 285, 0), fit: true);
        for (var chapter = 1; chapter <= 3; chapter++)
            stage.Ui($"Chapter {chapter}", width: 330, height: 248).Picture($"art/hub/thumbs/chapter-{chapter}");
        stage.Add(new ButtonSwipeEffect { scrollbar = window.Get<ScrollView>(), neighborReductionPercentage = 0.7f });

        var band = panel.Ui("Endless", 0, -190, 900, 180);
        // The padding of 15 is half the spacing of 30, so the gap stays even where the last face
        // meets the first. Eight faces take 8 * 180 = 1440 units, more than the 900 visible.
        var row = band.Scrolled(horizontal: true, cornerRadius: 40).Row(30, padding: new Border(15, 0, 15, 0), fit: true);
        SceneObject[] faces = [.. avatars.Select(name => row.Ui(name, width: 150, height: 150).Picture("art/hub/avatars/avatar-" + name))];
        band.Add(new InfiniteScroll { scrollRect = band.Get<ScrollView>(), itemList = faces });
    }
}
