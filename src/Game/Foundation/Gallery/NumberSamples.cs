/*
 * Adds one panel of labels that are mostly created empty and written by a component or helper. The
 * counting number and the score popup play when they appear, so their buttons simply replay them.
 * The clock is refreshed by Countdown in each frame.
 */
using time;

namespace Foundation;

/// <summary>Numbers that count up, a countdown, and a text cut to fit its line.</summary>
static class NumberSamples
{
    public static void Build(SceneObject list)
    {
        var panel = list.Section("Numbers", 520);
        var number = panel.Ui("Number", -250, 80, 400, 120).Text("", 90, Palette.Lemon, outline: 12);
        number.Add(new DOTextRun { value2 = 1250, strPre = "+", valueScale = 1.3f });
        panel.Sample("Count", -250, -75, number.Replay, "mint");

        var clock = panel.Ui("Time", 250, 130, 400, 80).Picture("art/ui/panel-plum");
        clock.Ui("Icon", -150, 6, 96, 96).Picture("art/ui/icon-timer");
        clock.Ui("Text", 40, 0, 260, 60).Text("", 42, Palette.Cream).Add<Countdown>();

        var popup = panel.Ui("Popup", 250, 10, 300, 80).Text("Perfect!", 56, Palette.Strawberry, outline: 8);
        popup.Add(new ScorePopupTest { scoreText = popup.Get<Label>(), moveSpeed = 50 });
        panel.Sample("Score", 250, -75, popup.Replay, "strawberry");

        var line = panel.Ui("Line", 0, -185, 860, 60).Text("", 38, Palette.Plum);
        // The limit of 860 equals the width of the label above, so both must change together.
        line.Get<Label>()
            .AdjustContentTextInLine(860, "A text that is too long for its line is cut off, with three dots in place of the rest");
    }

    /// <summary>Counts down from one second less than a day and a half.</summary>
    sealed class Countdown : Component
    {
        /// <summary>
        /// In milliseconds, this makes 129,599,000, or 35:59:59.
        /// </summary>
        const long Length = 36 * MGTime.Hour - 1000;

        /// <summary>
        /// Taken when the component is created, so the time runs even while the panel is scrolled
        /// out of view.
        /// </summary>
        readonly long start = MGTime.Clock();

        protected override void OnFrame() => UIExtention.CountTime2(Get<Label>(), start, Length);
    }
}
