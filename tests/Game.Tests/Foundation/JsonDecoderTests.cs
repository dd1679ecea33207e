using MyJson;

namespace Game.Tests;

public sealed class JsonDecoderTests
{
    /// <summary>The result is written back as strict JSON, so that one line shows the whole value.</summary>
    [Theory]
    [InlineData("""{"a":1,"b":[],"a":2}""", """{"a":2,"b":[]}""")]
    [InlineData("[1,,2,]", "[1,2]")]
    [InlineData("{,}", "{}")]
    [InlineData("true, and more", "true")]
    [InlineData("TRUE", "null")]
    [InlineData("-12", "-12")]
    [InlineData(".5", "null")]
    [InlineData("""{"a":{"b":"never closed}}""", "null")]
    [InlineData("""{"a" 1}""", "null")]
    [InlineData("[-5e2, 1.2.3, -, 1e999, 0.25]", "[-500,0,0,0,0.25]")]
    [InlineData("""["\q\u0041\/\"", "a\tb"]""", """["A/\u0022","a\tb"]""")]
    [InlineData("""["\u00zz"]""", "null")]
    [InlineData("", "null")]
    public void Small_mistakes_in_JSON_are_tolerated_and_larger_ones_give_null(string text, string expected) =>
        Assert.Equal(expected, System.Text.Json.JsonSerializer.Serialize(JsonDecoder.DecodeText(text)));

    [Fact]
    public void An_error_message_names_the_line()
    {
        var decoder = new JsonDecoder();
        Assert.Null(decoder.Decode("{\n\"a\":\n?}"));
        Assert.Equal("Error: 'Unable to parse value' at line 3", decoder.errorMessage);
    }

    [Fact]
    public void Long_texts_are_read_completely_and_excessive_nesting_is_refused()
    {
        var text = new string('x', 5000);
        Assert.Equal(text, JsonDecoder.DecodeText($"\"{text}\""));
        Assert.Null(JsonDecoder.DecodeText(new string('[', 1_000_000)));
    }
}
