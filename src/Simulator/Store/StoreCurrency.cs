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
        var format = new NumberFormatInfo { NumberGroupSeparator = marks[..1], NumberDecimalSeparator = marks[1..] };
        return string.Format(CultureInfo.InvariantCulture, text,
            amount.ToString(amount == Math.Truncate(amount) ? "#,0" : "#,0.00", format));
    }
}
