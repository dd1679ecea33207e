/// <summary>Marks a field whose values can be combined, for tools that edit layouts.</summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class EnumMask : Attribute;
