namespace duzero.sdk;

/// <summary>The numbers that belong to one kind of equipment.</summary>
public sealed class InappRcvItemsObject
{
    public readonly List<int> listValue = [];
}
