using System.Collections;
using System.Globalization;
using System.Reflection;

public static partial class CSVSerializer
{
    /// <summary>Separates the elements of an array within a cell.</summary>
    const char ElementSeparator = '|';

    static void SetValue(object v, FieldInfo fieldinfo, string value)
    {
        if (string.IsNullOrEmpty(value)) return;
        var type = fieldinfo.FieldType;
        if (!type.IsArray)
        {
            fieldinfo.SetValue(v, Convert(value, type));
            return;
        }
        var pieces = value.Split(ElementSeparator);
        var elements = Array.CreateInstance(type.GetElementType()!, pieces.Length);
        for (var i = 0; i < pieces.Length; i++)
            elements.SetValue(System.Convert.ChangeType(pieces[i], type.GetElementType()!, CultureInfo.InvariantCulture), i);
        fieldinfo.SetValue(v, elements);
    }

    static object Convert(string value, Type type)
    {
        if (type.IsEnum) return Enum.Parse(type, value);
        // Numbers with decimals are rounded for integer fields, halves to the nearest even number.
        if (value.Contains('.') && (type == typeof(int) || type == typeof(long) || type == typeof(short)))
            return System.Convert.ChangeType(float.Parse(value, CultureInfo.InvariantCulture), type, CultureInfo.InvariantCulture);
        return System.Convert.ChangeType(value, type, CultureInfo.InvariantCulture);
    }

    static string GetStringValue(object v, FieldInfo fieldinfo) => fieldinfo.GetValue(v) switch
    {
        null => "",
        Array elements => string.Join(ElementSeparator, ((IEnumerable)elements).Cast<object?>().Select(TextOf)),
        var value => TextOf(value),
    };

    static string TextOf(object? value) => System.Convert.ToString(value, CultureInfo.InvariantCulture) ?? "";
}
