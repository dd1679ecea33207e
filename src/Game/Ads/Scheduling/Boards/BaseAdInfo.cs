namespace duzero.sdk;

/// <summary>One face of an ad board: the ad, and what stands in its place while there is none.</summary>
public sealed class BaseAdInfo
{
    public required SpriteRenderer mesh;
    public SpriteRenderer? defaultMesh;

    /// <summary>The face has an ad of its own.</summary>
    public bool isAdLoaded;

    /// <summary>Scale of the face's holder as the template made it.</summary>
    public Vector2? defaultScaleFace;

    internal SceneObject Holder => mesh.Owner.Parent!;
}
