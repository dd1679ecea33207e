/// <summary>One thing in a chapter's scene, as it was found and as it is rebuilt.</summary>
public sealed record ChapterPart(string Name, SceneObject Before, SceneObject Built, bool IsGround);
