/// <summary>Marks a field whose value is edited in place.</summary>
public class ExpandableAttribute : Attribute;
