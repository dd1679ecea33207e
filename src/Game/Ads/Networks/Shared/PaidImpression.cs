namespace duzero.sdk;

/// <summary>A paid impression, as reported to the analytics services.</summary>
/// <param name="Value">The part of the plug-in's value that is reported, in billionths of the currency unit.</param>
public readonly record struct PaidImpression(string Placement, string Format, string Source, long Value, AdReport Report);
