/// <summary>Saves every n-th frame of a try within a range of seconds.</summary>
sealed class Film(string folder, int every, float from, float to)
{
    public void Record(HeadlessHost host, string name)
    {
        Directory.CreateDirectory(folder);
        var frame = 0;
        host.Stepped = () =>
        {
            if (Time.RealNow >= from && Time.RealNow <= to && frame % every == 0)
                File.WriteAllBytes(Path.Combine(folder, $"{name}-{frame:00000}.png"), host.TakeScreenshot(405, 720));
            frame++;
        };
    }
}
