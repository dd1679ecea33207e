namespace duzero.sdk;

/// <summary>One face of an ad board: the ad, and the default image shown without one.</summary>
public sealed class BaseAdInfo
{
    public required SpriteRenderer mesh;
    public SpriteRenderer? defaultMesh;

    /// <summary>Whether an ad has loaded for this face.</summary>
    public bool isAdLoaded;

    /// <summary>Scale of the face's holder in the template.</summary>
    public Vector2? defaultScaleFace;

    internal SceneObject Holder => mesh.Owner.Parent!;
}
