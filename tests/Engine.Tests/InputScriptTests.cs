namespace Engine.Tests;

public sealed class InputScriptTests
{
    [Fact]
    public void A_script_may_contain_remarks_and_blank_lines() =>
        Assert.Null(Record.Exception(static () =>
            InputScript.Parse("1.5 tap Play\n\n# a remark\n3 drag 0 0 500 900 0.3\n4 shot a.png\n5 key space\n9 quit")));

    [Theory]
    [InlineData("1 tap\n", "line 1")]
    [InlineData("1 tap Play\nlater tap Play", "line 2")]
    [InlineData("1 drag 0 0 5", "line 1")]
    [InlineData("1 key F99", "line 1")]
    [InlineData("1 jump", "line 1")]
    public void An_invalid_line_is_reported_with_its_number(string text, string error)
    {
        var exception = Assert.Throws<FormatException>(() => InputScript.Parse(text));
        Assert.StartsWith(error, exception.Message);
    }
}
