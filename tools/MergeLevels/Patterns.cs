/// <summary>Patterns for placing objects in the jar, six cells wide; cells are filled in alphabetical order.</summary>
static class Patterns
{
    const float Cell = 0.9f, Left = -2.25f, Bottom = -3.15f;

    public static readonly string[][] All =
    [
        ["......", "e....f", "c....d", "a....b"],
        ["......", ".e..f.", ".c..d.", ".a..b."],
        ["......", "......", "..cd..", ".eabf."],
        ["......", "f.....", "cd....", "abe..."],
        ["......", ".....f", "....dc", "...eba"],
        ["......", "......", "e....f", "ac..db"],
        ["......", "......", "......", "abcdef"],
        ["......", "..e...", "..c..f", "..a.db"],
        ["......", "...f..", "e..c..", "bd.a.."],
        ["......", "......", ".d..e.", "a.bc.f"],
        ["......", "..ef..", "..cd..", "..ab.."],
    ];

    public static IEnumerable<Vector2> Cells(string[] pattern)
    {
        for (var letter = 'a'; letter <= 'f'; letter++)
        {
            for (var row = 0; row < pattern.Length; row++)
            {
                var column = pattern[row].IndexOf(letter);
                if (column >= 0) yield return new Vector2(Left + Cell * column, Bottom + Cell * (pattern.Length - 1 - row));
            }
        }
    }
}
