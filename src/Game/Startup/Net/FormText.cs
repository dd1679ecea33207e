using System.Text;

namespace Myapi;

/// <summary>Encodes a text body as the backend expects it.</summary>
static class FormText
{
    const string Escaped = "@&;:<>=?\"'/\\!#%+$,{}|^[]`";

    public static string Encode(string text)
    {
        var form = new StringBuilder(text.Length * 2);
        foreach (var value in Encoding.UTF8.GetBytes(text))
        {
            if (value is <= 0x20 or > 0x7E || Escaped.Contains((char)value)) form.Append('%').Append(value.ToString("x2"));
            else form.Append((char)value);
        }
        return form.ToString();
    }
}
