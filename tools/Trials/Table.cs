/// <summary>Prints one row for each case and player: the quartiles of measured values, and the percentages of counted ones.</summary>
static class Table
{
    public static void Print(List<Outcome> outcomes)
    {
        var columns = outcomes.SelectMany(static o => o.Findings).Select(static f => f.Name).Distinct().ToList();
        List<string[]> rows = [["case", "player", .. columns]];
        foreach (var group in outcomes.GroupBy(static o => (o.Case, o.Player)))
        {
            var findings = group.SelectMany(static o => o.Findings).ToLookup(static f => f.Name);
            rows.Add([group.Key.Case, group.Key.Player, .. columns.Select(name => Cell([.. findings[name]]))]);
        }
        var widths = Enumerable.Range(0, rows[0].Length).Select(i => rows.Max(row => row[i].Length)).ToList();
        foreach (var row in rows) Console.WriteLine(string.Join("   ", row.Select((cell, i) => cell.PadRight(widths[i]))).TrimEnd());
    }

    static string Cell(List<Finding> findings)
    {
        if (findings.Count == 0) return "";
        if (findings.Exists(static f => f.Of > 0))
            return $"{100 * findings.Sum(static f => f.Value) / findings.Sum(static f => f.Of):0.#} %";
        var sorted = findings.Select(static f => f.Value).Order().ToList();
        return string.Join(" · ", new[] { 0.25f, 0.5f, 0.75f }.Select(fraction => $"{sorted[(int)(fraction * (sorted.Count - 1))]:0.#}"));
    }
}
