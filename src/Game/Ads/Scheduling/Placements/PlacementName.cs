namespace duzero.sdk;

/// <summary>A placement name carries the kind of its ad in front.</summary>
static class PlacementName
{
    public static string WithPrefix(this string name, string prefix) => name.StartsWith(prefix, StringComparison.Ordinal) ? name : prefix + name;
}
