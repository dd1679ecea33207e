using System.Diagnostics;

// Each contender runs in its own process, so that none benefits from another's warm-up.
if (args is [var caseName, var contenderName])
{
    using var host = new HeadlessHost();
    Screen.Fit(Contenders.Width, Contenders.Height);
    new SceneObject("camera").Add<Camera>();
    var items = Cases.All[caseName]();
    Console.WriteLine(Contenders.All[contenderName](items));
    return;
}
Console.WriteLine($"One frame of {Contenders.Width} × {Contenders.Height} through OpenGL, including the game step:");
foreach (var scene in Cases.All.Keys)
{
    Console.WriteLine(scene);
    foreach (var contender in Contenders.All.Keys)
    {
        var start = new ProcessStartInfo(Environment.ProcessPath!, [scene, contender]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        Console.WriteLine($"  {contender,-16}{process.StandardOutput.ReadToEnd().Trim()}");
        process.WaitForExit();
    }
}
