namespace MyJson;

/// <summary>
/// Lenient parser for hand-written JSON: it tolerates stray commas and malformed numbers. An object becomes a
/// <c>Dictionary&lt;string, object?&gt;</c> in document order, a list a <c>List&lt;object?&gt;</c>, a number a double.
/// </summary>
public sealed class JsonDecoder
{
    // The text may come from outside, and nesting that is too deep would crash the process with a stack overflow.
    const int MaxDepth = 200;

    const string LexicalError = "Lexical error ocurred";

    Lexer lexer = new("");
    int depth;

    /// <summary>Null unless parsing failed.</summary>
    public string? errorMessage { get; private set; }

    public bool parseNumbersAsFloat { get; set; }

    /// <summary>Parses a text and returns its value, or null if it is invalid.</summary>
    public static object? DecodeText(string? text) => new JsonDecoder().Decode(text);

    public object? Decode(string? text)
    {
        errorMessage = null;
        depth = 0;
        lexer = new Lexer(text ?? "");
        return ParseValue();
    }

    object? ParseValue()
    {
        switch (lexer.LookAhead())
        {
            case Lexer.Token.String: return Checked(lexer.ParseString());
            case Lexer.Token.Number: return Checked(parseNumbersAsFloat ? lexer.ParseFloatNumber() : lexer.ParseDoubleNumber());
            case Lexer.Token.CurlyOpen: return Nested(ParseObject);
            case Lexer.Token.SquaredOpen: return Nested(ParseArray);
            case Lexer.Token.True: lexer.NextToken(); return true;
            case Lexer.Token.False: lexer.NextToken(); return false;
            case Lexer.Token.Null: lexer.NextToken(); return null;
            default: return Fail("Unable to parse value");
        }
    }

    object? Nested(Func<object?> parse)
    {
        if (depth == MaxDepth) return Fail("Nested too deeply");
        depth++;
        var value = parse();
        depth--;
        return value;
    }

    object? ParseObject()
    {
        var members = new Dictionary<string, object?>();
        lexer.NextToken();
        while (true)
        {
            switch (lexer.LookAhead())
            {
                case Lexer.Token.None: return Fail("Invalid token");
                case Lexer.Token.Comma: lexer.NextToken(); continue;
                case Lexer.Token.CurlyClose: lexer.NextToken(); return members;
            }
            var name = lexer.ParseString();
            if (name == null) return Fail(LexicalError);
            if (lexer.NextToken() != Lexer.Token.Colon) return Fail("Invalid token; expected ':'");
            var value = ParseValue();
            if (errorMessage != null) return null;
            members[name] = value;
        }
    }

    object? ParseArray()
    {
        var items = new List<object?>();
        lexer.NextToken();
        while (true)
        {
            switch (lexer.LookAhead())
            {
                case Lexer.Token.None: return Fail("Invalid token");
                case Lexer.Token.Comma: lexer.NextToken(); continue;
                case Lexer.Token.SquaredClose: lexer.NextToken(); return items;
            }
            var value = ParseValue();
            if (errorMessage != null) return null;
            items.Add(value);
        }
    }

    object? Checked(object? value) => lexer.hasError ? Fail(LexicalError) : value;

    object? Fail(string message)
    {
        errorMessage = $"Error: '{message}' at line {lexer.lineNumber}";
        return null;
    }
}
