using duzero.sdk;
using Simulator;

const string Title = "Pimbrel";

var options = new Options();
try
{
    options = Options.Parse(args);
    if (options.WantsHelp)
    {
        Console.WriteLine(Options.Help);
        ShowWithout(Console.OpenStandardOutput(), Options.Help);
        return 0;
    }
    DataFolder.Root = options.Data;
    DataFolder.Troubled = textKey => MainThread.Post(() => TellTrouble(options, textKey));
    if (!DataFolder.Claim())
    {
        Tell(options, $"The game is already open, and plays in {options.Data}.");
        return 1;
    }
    Log.KeepInFile();
    if (!Directory.Exists(Assets.Root)) throw new DirectoryNotFoundException($"The game's folder {Assets.Root} is missing. Copy all that came with the program.");
    StartOptions.Fast = options.IsFast;
    using var host = new WindowHost(Title, options.Size, Simulation.BannerHeight, static () => !AdsHelper.isRemoveAds(0), options.AlwaysOpenGl);
    if (options.Voice != null) Microphone.StandIn(options.Voice);
    host.SetIcon(Assets.Sprite("art/ui/app-icon"));
    host.Stepped = () =>
    {
        options.Script?.Advance(host);
        if (options.Screenshot == null || Time.RealNow < options.After) return;
        File.WriteAllBytes(options.Screenshot, host.Picture());
        host.Close();
    };
    host.Run(options.Open == null ? Simulation.Setup : OpenedScreen.Of(Simulation.Setup, options.Open));
    return 0;
}
catch (FormatException e)
{
    Log.Print(e.Message);
    ShowWithout(Console.OpenStandardError(), e.Message);
    return 2;
}
catch (Exception e)
{
    Log.Info($"the game can't go on: {e}");
    Tell(options, e.Message);
    return 1;
}

// On Windows the published game has no console, so the text is shown in a message box instead.
static void ShowWithout(Stream console, string text)
{
    if (console == Stream.Null) WindowHost.ShowMessage(Title, text);
}

// A screen that was opened on its own has no popup for this.
static void TellTrouble(Options options, string textKey)
{
    if (SDKManager.Instance.OrNull() is { } manager) manager.ShowTrouble(textKey);
    else Tell(options, LocalisedText.Phrase(textKey));
}

// A player who starts the game by its icon sees no terminal.
static void Tell(Options options, string text)
{
    Log.Print(text);
    if (!options.IsScripted) WindowHost.ShowMessage(Title, text);
}
