namespace duzero.sdk;

/// <summary>A board of <see cref="GadsmeHelper"/>. Nothing in the game uses this.</summary>
public sealed class GadsmeObject : BaseAdCanvasObject;
