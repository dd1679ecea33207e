using System.Globalization;

namespace Simulator;

/// <summary>A currency as defined in simulator/prices.json.</summary>
public sealed class StoreCurrency
{
    public decimal perDollar;

    /// <summary>Converted prices are rounded up to a multiple of this.</summary>
    public decimal step;

    /// <summary>Subtracted from the rounded price, for example to get 4.99.</summary>
    public decimal under;

    /// <summary>Format of a price, in which {0} is the number.</summary>
    public string text = "";

    /// <summary>The thousands separator and the decimal separator.</summary>
    public string marks = ",.";
    public string[] countries = [];

    public decimal FromDollars(decimal dollars) => Math.Ceiling(dollars * perDollar / step) * step - under;

    public string Format(decimal amount)
    {
        var separators = new NumberFormatInfo { NumberGroupSeparator = marks[..1], NumberDecimalSeparator = marks[1..] };
        var isWhole = amount == Math.Truncate(amount);
        return string.Format(CultureInfo.InvariantCulture, text, amount.ToString(isWhole ? "#,0" : "#,0.00", separators));
    }
}
