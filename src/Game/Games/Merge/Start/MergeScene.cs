namespace Merge;

/// <summary>Opens the merge game or its level editor without the hub, for development.</summary>
static class MergeScene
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
        TutorialOverlayLayout.Build();
        var game = Templates.Create(MergeTemplate.Path)!;
#if DEBUG
        if (!isEditor) CheatPanel.Build(game.Get("Popups"));
#endif
    }
}
