namespace Hub;

/// <summary>A part of a chapter's scene, with its objects before and after rebuilding.</summary>
public sealed record ChapterPart(string Name, SceneObject Before, SceneObject Built, bool IsGround);
