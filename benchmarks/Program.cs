using System.Diagnostics;

// Each contender runs in its own process, so that none benefits from another's warm-up.
if (args is [var name, var contender])
{
    using var host = new HeadlessHost();
    Screen.Fit(Contenders.Width, Contenders.Height);
    new SceneObject("camera").Add<Camera>();
    Console.WriteLine(Contenders.All[contender](Cases.All[name]()));
    return;
}
Console.WriteLine($"One frame of {Contenders.Width} × {Contenders.Height} through OpenGL, including the game step:");
foreach (var scene in Cases.All.Keys)
{
    Console.WriteLine(scene);
    foreach (var each in Contenders.All.Keys)
    {
        using var process = Process.Start(new ProcessStartInfo(Environment.ProcessPath!, [scene, each]) { RedirectStandardOutput = true })!;
        Console.WriteLine($"  {each,-16}{process.StandardOutput.ReadToEnd().Trim()}");
        process.WaitForExit();
    }
}
