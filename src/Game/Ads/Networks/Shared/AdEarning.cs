namespace duzero.sdk;

/// <summary>A paid impression.</summary>
/// <param name="Value">What is reported of the plug-in's value, in billionths of the currency unit.</param>
public readonly record struct AdEarning(string Placement, string Format, string Source, long Value, AdReport Report);
