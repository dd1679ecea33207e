namespace Engine.Tests;

public sealed class LogTests
{
    /// <summary>Happens on a full disk, or when the parent process has closed the stream.</summary>
    [Theory]
    [InlineData(typeof(IOException))]
    [InlineData(typeof(UnauthorizedAccessException))]
    public void Logging_survives_a_broken_error_stream(Type exceptionType)
    {
        var before = Console.Error;
        Console.SetError(new FailingWriter((Exception)Activator.CreateInstance(exceptionType)!));
        try { Log.Error("a line"); }
        finally { Console.SetError(before); }
    }

    sealed class FailingWriter(Exception exception) : StringWriter
    {
        public override void WriteLine(string? value) => throw exception;
    }
}
