using System.Text;

namespace Foundation;

/// <summary>Splits a comma-separated table into rows of cells.</summary>
sealed class CsvParser(string text, char separator)
{
    readonly List<string[]> rows = [];
    readonly List<string> row = [];
    readonly StringBuilder cell = new();
    int index;
    bool isQuoted;

    char Next => index + 1 < text.Length ? text[index + 1] : '\0';

    public List<string[]> Parse()
    {
        for (index = 0; index < text.Length; index++)
        {
            if (isQuoted) ReadQuoted(text[index]);
            else Read(text[index]);
        }
        EndRow();
        return rows;
    }

    void Read(char character)
    {
        if (character is '\r' or '\n') EndRow();
        else if (character == separator) EndCell();
        else if (character == '"') isQuoted = true;
        else cell.Append(character);
    }

    void ReadQuoted(char character)
    {
        if (Next == '"' && character is '"' or '\\') AppendEscaped('"');
        else if (character == '\\' && Next == 'n') AppendEscaped('\n');
        else if (character == '"') EndQuotes();
        else cell.Append(character);
    }

    void AppendEscaped(char character)
    {
        cell.Append(character);
        index++;
    }

    void EndQuotes()
    {
        isQuoted = false;
        EndCell();
        // The cell has already ended, so the separator after it must not end another one.
        if (Next == separator) index++;
    }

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
