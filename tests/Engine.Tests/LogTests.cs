namespace Engine.Tests;

public sealed class LogTests
{
    /// <summary>Happens on a full disk, or when the parent process has closed the stream.</summary>
    [Theory]
    [InlineData(typeof(IOException))]
    [InlineData(typeof(UnauthorizedAccessException))]
    public void An_error_stream_that_takes_nothing_stops_nothing(Type refusal)
    {
        var before = Console.Error;
        Console.SetError(new RefusingWriter((Exception)Activator.CreateInstance(refusal)!));
        try { Log.Error("a line"); }
        finally { Console.SetError(before); }
    }

    sealed class RefusingWriter(Exception refusal) : StringWriter
    {
        public override void WriteLine(string? value) => throw refusal;
    }
}
