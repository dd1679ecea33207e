/*
 * Checks that Options.Parse turns command-line arguments into typed values, falls back to a
 * default data folder, and rejects bad input with an OptionException whose message fits on one
 * line.
 */
namespace Game.Tests;

public sealed class OptionsTests
{
    [Fact]
    public void Options_are_read()
    {
        var options = Options.Parse(["--open", "demo", "--size", "720x1280", "--fast", "--screenshot", "a.png", "--after", "1.5"]);
        Assert.Equal("demo", options.Open);
        Assert.Equal((720, 1280), options.Size);
        Assert.True(options.IsFast);
        Assert.Equal("a.png", options.Screenshot);
        Assert.Equal(1.5, options.After);
        Assert.EndsWith("Pimbrel", Options.Parse([]).Data);
        // The separator at the end is removed, so the path still ends with the folder name.
        Assert.EndsWith("mine", Options.Parse(["--data", "mine" + Path.DirectorySeparatorChar]).Data);
    }

    [Theory]
    [InlineData("--colour", "unknown option --colour")]
    [InlineData("--open", "--open needs a value")]
    [InlineData("--data ", "--data needs a value")]
    [InlineData("--size 5", "--size needs")]
    [InlineData("--size 5000000x9", "--size needs")]
    [InlineData("--after soon", "--after needs")]
    [InlineData("--after NaN", "--after needs")]
    [InlineData("--play /no/such/file", "--play /no/such/file")]
    public void An_invalid_option_gives_a_one_line_error(string arguments, string expected)
    {
        // Splitting "--data " at the space gives an empty second argument, which has to count as a
        // missing value. The expected text is just the beginning of the message.
        var message = Assert.Throws<OptionException>(() => Options.Parse(arguments.Split(' '))).Message;
        Assert.StartsWith(expected, message);
        Assert.DoesNotContain('\n', message);
    }
}
