namespace duzero.sdk;

/// <summary>Placement names begin with a prefix for their kind of ad.</summary>
static class PlacementName
{
    public static string WithPrefix(this string name, string prefix) =>
        name.StartsWith(prefix, StringComparison.Ordinal) ? name : prefix + name;
}
