namespace Engine;

/// <summary>A sound or a piece of music; get it from <see cref="Assets.Clip"/>.</summary>
public sealed partial class Clip
{
    public required string Name { get; init; }

    /// <summary>Length in seconds.</summary>
    public float Length { get; internal set; }
}
