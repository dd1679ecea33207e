using System.Globalization;

namespace Simulator;

/// <summary>A country's money in simulator/prices.json.</summary>
public sealed class Money
{
    public decimal PerDollar, Step, Under;
    public string Text = "", Marks = ",.";
    public string[] Countries = [];

    public decimal Of(decimal dollars) => Math.Ceiling(dollars * PerDollar / Step) * Step - Under;

    public string Write(decimal amount)
    {
        var marks = new NumberFormatInfo { NumberGroupSeparator = Marks[..1], NumberDecimalSeparator = Marks[1..] };
        return string.Format(CultureInfo.InvariantCulture, Text, amount.ToString(amount == Math.Truncate(amount) ? "#,0" : "#,0.00", marks));
    }
}
