namespace Engine.Tests;

public sealed class LogTests
{
    /// <summary>Writing to the error stream fails on a full disk, or after the parent process has closed it.</summary>
    [Theory]
    [InlineData(typeof(IOException))]
    [InlineData(typeof(UnauthorizedAccessException))]
    public void Logging_survives_a_broken_error_stream(Type exceptionType)
    {
        var before = Console.Error;
        Console.SetError(new FailingWriter((Exception)Activator.CreateInstance(exceptionType)!));
        try
        {
            Log.Error("a line");
        }
        finally
        {
            Console.SetError(before);
        }
    }

    sealed class FailingWriter(Exception exception) : StringWriter
    {
        public override void WriteLine(string? value) => throw exception;
    }
}
