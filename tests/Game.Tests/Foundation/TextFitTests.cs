using duzero.sdk;
using Hub;
using Simulator;

namespace Game.Tests;

/// <summary>Lists every text on any screen that is missing, or too long for its space in some language.</summary>
public sealed class TextFitTests
{
    /// <summary>Letters smaller than this can't be read in a window of 540 × 960.</summary>
    const float MinLegibleSize = 22;

    /// <summary>Text that is shrunk further than this looks lost in its space.</summary>
    const float MinScale = 0.7f;

    [Fact]
    public void Every_text_exists_and_fits_its_space_in_every_language()
    {
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        using var host = new HeadlessHost(new GameSetup(static () =>
        {
            Simulation.Setup.Register();
            Scenes.Register("Empty", static () => { });
        }, "Empty"));

        Log.Written += OnLogWritten;
        Scenes.Load(HubScene.Name);
        CollectTooLong(faults);
        foreach (var path in Templates.Paths.ToList())
        {
            Scenes.Load("Empty");
            var canvas = UiBuilding.NewCanvas("Canvas", 0);
            Templates.Create(path, canvas);
            CollectTooLong(faults);
        }
        Log.Written -= OnLogWritten;

        Assert.True(faults.Count == 0, string.Join("\n", faults));

        void OnLogWritten(string level, string text)
        {
            if (text.StartsWith("text not found", StringComparison.Ordinal)) faults.Add(text);
        }
    }

    static void CollectTooLong(SortedSet<string> faults)
    {
        var texts = Scenes.FindAll<TextMutil>(withInactive: true).Where(static t => t.key.Length > 0).ToList();
        foreach (var language in Languages.All)
        {
            MutilLanguage.Instance().setLang(language.Code);
            foreach (var text in texts)
            {
                text.setText();
                if (!Fits(text.Get<Label>())) faults.Add($"{language.Code} {text.key}: {text.Owner.Path}");
            }
        }
    }

    static bool Fits(Label label)
    {
        var available = label.Owner.Rect.Size;
        var fontSize = label.BestFit
            ? MathF.Min(label.Style.Size, MathF.Max(MinLegibleSize, MinScale * label.Style.Size))
            : label.Style.Size;
        var text = TextBlock.Of(label.Text, label.Style with { Size = fontSize }, label.Wrap ? available.X : 0);
        return text.Size.X <= available.X + 1 && text.Size.Y <= available.Y + 1;
    }
}
