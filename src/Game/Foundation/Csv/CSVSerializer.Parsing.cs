using System.Text;

public static partial class CSVSerializer
{
    const char ByteOrderMark = '\uFEFF';

    /// <summary>
    /// Parses a text into rows. Inside quotes, a doubled or backslash-escaped quote is a literal quote and "\n" a line break;
    /// an empty last cell of a line and blank lines are dropped.
    /// </summary>
    public static List<string[]> ParseCSV(string text, char separator)
    {
        text = text.TrimStart(ByteOrderMark);
        var rows = new List<string[]>();
        var row = new List<string>();
        var cell = new StringBuilder();
        var quoted = false;

        for (var i = 0; i < text.Length; i++)
        {
            var c = text[i];
            var next = i + 1 < text.Length ? text[i + 1] : '\0';
            if (quoted)
            {
                if (c is '\\' or '"' && next == '"') { cell.Append('"'); i++; }
                else if (c == '\\' && next == 'n') { cell.Append('\n'); i++; }
                else if (c == '"')
                {
                    EndCell();
                    quoted = false;
                    if (next == separator) i++;
                }
                else cell.Append(c);
            }
            else if (c is '\r' or '\n') EndRow();
            else if (c == separator) EndCell();
            else if (c == '"') quoted = true;
            else cell.Append(c);
        }
        EndRow();
        return rows;

        void EndCell()
        {
            row.Add(cell.ToString());
            cell.Clear();
        }

        void EndRow()
        {
            if (cell.Length > 0) EndCell();
            if (row.Count == 0) return;
            rows.Add([.. row]);
            row.Clear();
        }
    }
}
