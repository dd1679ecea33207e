namespace Engine.Tests;

public sealed class LogFileTests
{
    [Fact]
    public void The_log_before_is_kept_and_a_folder_that_refuses_stops_nothing()
    {
        using var host = new HeadlessHost();
        new LogFile().Write("info: first start");
        new LogFile().Write("info: second start");

        Assert.EndsWith("info: first start\n", DataFolder.ReadText("log.before.txt"));
        Assert.EndsWith("info: second start\n", DataFolder.ReadText("log.txt"));

        DataFolder.Root = DataFolder.PathOf("log.txt");
        new LogFile().Write("info: there is no such folder");
    }
}
