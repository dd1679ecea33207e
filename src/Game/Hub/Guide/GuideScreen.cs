static class GuideScreen
{
    public const string Template = "UI/HubGuide";
    public static void Build(SceneObject root) { }
}
