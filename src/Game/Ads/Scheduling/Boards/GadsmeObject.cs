namespace duzero.sdk;

/// <summary>A board of <see cref="GadsmeHelper"/>.</summary>
public sealed class GadsmeObject : BaseAdCanvasObject;
