using time;

namespace Game.Tests;

public sealed class TextTests : IDisposable
{
    const long Second = 1000, Hour = 3600 * Second;

    readonly HeadlessHost host = new();
    readonly Label label = UiBuilding.NewCanvas("ui", 0).Ui("text").Text("before").Get<Label>();
    int ends;

    public TextTests() => MGTime.Clock = () => 1_000_000 * Hour;

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(1, 90 * 60 * Second, "01H 30M", 0)]
    [InlineData(1, 26 * Hour, "01D 02H", 0)]
    [InlineData(1, 1, "00H 00M", 0)]
    [InlineData(1, 0, "before", 1)]
    [InlineData(2, 3661 * Second, "0D 01H 01M 01S", 0)]
    [InlineData(2, 0, "0D 00H 00M 00S", 1)]
    [InlineData(3, 25 * Hour, "01:00:00", 0)]
    public void Countdowns_show_the_time_left_and_end_once(int kind, long remaining, string expected, int expectedEnds)
    {
        for (var call = 0; call < 3; call++)
        {
            if (kind == 1) UIExtention.CountTime(label, MGTime.Clock(), remaining, () => ends++);
            else if (kind == 2) UIExtention.CountTime2(label, MGTime.Clock(), remaining, () => ends++);
            else UIExtention.CountTime3(label, MGTime.Clock(), remaining, () => ends++);
        }
        Assert.Equal(expected, label.Text);
        Assert.Equal(expectedEnds, ends);
    }

    [Fact]
    public void A_countdown_reports_its_end_once_each_time_it_is_shown()
    {
        void Count() => UIExtention.CountTime(label, 1000, 0, () => ends++);
        Count();
        Count();
        label.Owner.ActiveSelf = false;
        label.Owner.ActiveSelf = true;
        Count();
        Assert.Equal(2, ends);
    }

    [Fact]
    public void A_text_is_cut_only_when_it_does_not_fit()
    {
        const string text = "A long text with a 🐭 in it";
        var width = label.GetTextWidth(text);
        label.AdjustContentTextInLine(width, text);
        Assert.Equal(text, label.Text);
        for (var available = width - 1; available > 60; available -= 7)
        {
            label.AdjustContentTextInLine(available, text);
            Assert.EndsWith("...", label.Text);
            Assert.True(label.GetTextWidth(label.Text) <= available);
            Assert.False(char.IsHighSurrogate(label.Text[^4]));
        }
    }

    [Theory]
    [InlineData(0, 1.5f, "", "x1.5")]
    [InlineData(5, 0, "", "x0")]
    [InlineData(0, 12, "#FF0000", "x<color=#FF0000>12</color> ")]
    public void An_animated_number_ends_at_its_target_value(float from, float to, string color, string expected)
    {
        label.Owner.Add<DOTextRun>(t => t.Init(from, to, color, "x"));
        host.Run(2);
        Assert.Equal(expected, label.Text);
    }
}
