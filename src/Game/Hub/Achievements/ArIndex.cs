/// <summary>A row of the achievements.</summary>
public sealed partial class ArIndex : Component;
