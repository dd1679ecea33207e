using duzero.sdk;
using Simulator;
using Startup;

const string Title = "Pimbrel";

var options = new Options();
try
{
    options = Options.Parse(args);
    if (options.ShowHelp)
    {
        Console.WriteLine(Options.Help);
        ShowIfNoConsole(Console.OpenStandardOutput(), Options.Help);
        return 0;
    }

    DataFolder.Root = options.Data;
    DataFolder.TroubleOccurred = textKey => MainThread.Post(() => ReportTrouble(options, textKey));
    if (!DataFolder.Claim())
    {
        Report(options, $"The game is already running with the data in {options.Data}.");
        return 1;
    }

    Log.WriteToFile();
    if (!Directory.Exists(Assets.Root))
        throw new DirectoryNotFoundException($"The folder {Assets.Root} is missing. Copy all files that came with the program.");

    StartOptions.Fast = options.IsFast;
    using var host = new WindowHost(Title, options.Size, Simulation.BannerHeight, static () => !AdsHelper.isRemoveAds(0),
        options.AlwaysOpenGl);
    if (options.Voice != null) Microphone.ReplaceWith(options.Voice);
    host.SetIcon(Assets.Sprite("art/ui/app-icon"));
    host.Stepped = () =>
    {
        options.Script?.Advance(host);
        if (options.Screenshot == null || Time.RealNow < options.After) return;
        File.WriteAllBytes(options.Screenshot, host.TakeScreenshot());
        host.Close();
    };
    host.Run(options.Open == null ? Simulation.Setup : OpenedScreen.Of(Simulation.Setup, options.Open));
    return 0;
}
catch (OptionException e)
{
    Log.Print(e.Message);
    ShowIfNoConsole(Console.OpenStandardError(), e.Message);
    return 2;
}
catch (Exception e)
{
    Log.Info($"fatal error: {e}");
    Report(options, e.Message);
    return 1;
}

// On Windows the published game has no console, so the text is shown in a message box instead.
static void ShowIfNoConsole(Stream console, string text)
{
    if (console == Stream.Null) WindowHost.ShowMessage(Title, text);
}

// A scene opened with --open may have no popup for this.
static void ReportTrouble(Options options, string textKey)
{
    if (SDKManager.Instance is { } manager) manager.ShowProblem(textKey);
    else Report(options, LocalisedText.Phrase(textKey));
}

// A player who starts the game from its icon sees no terminal, so the text is also shown in a message box.
static void Report(Options options, string text)
{
    Log.Print(text);
    if (!options.IsScripted) WindowHost.ShowMessage(Title, text);
}
