using System.Globalization;

namespace Simulator;

/// <summary>A currency as defined in simulator/prices.json.</summary>
public sealed class StoreCurrency
{
    public decimal perDollar, step, under;
    public string text = "", marks = ",.";
    public string[] countries = [];

    public decimal FromDollars(decimal dollars) => Math.Ceiling(dollars * perDollar / step) * step - under;

    public string Format(decimal amount)
    {
        var separators = new NumberFormatInfo { NumberGroupSeparator = marks[..1], NumberDecimalSeparator = marks[1..] };
        var isWhole = amount == Math.Truncate(amount);
        return string.Format(CultureInfo.InvariantCulture, text, amount.ToString(isWhole ? "#,0" : "#,0.00", separators));
    }
}
