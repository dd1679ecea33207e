namespace pimbrelController;

/// <summary>The animations that can be chosen in one chapter.</summary>
public sealed class ScriptableAnimationJson
{
    public List<NameAndIdOfChapter> NameAndIDAnimation = [];
}
