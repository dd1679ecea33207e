/// <summary>The merge game and its level editor without the hub, for those who build them.</summary>
static class MergeAlone
{
    public static void Register()
    {
        Scenes.Register("merge", static () => Build(isEditor: false));
        Scenes.Register("merge-editor", static () => Build(isEditor: true));
    }

    static void Build(bool isEditor)
    {
        GameManager.isOnEditMode = isEditor;
        SoundObjects.Build();
        TutorialOverlay.Build();
        Templates.Create(MergeTemplate.Path);
    }
}
