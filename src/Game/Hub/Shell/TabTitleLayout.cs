using Hub;

namespace PimbrelMain;

/// <summary>The ribbon with the name at the top of a tab.</summary>
static class TabTitleLayout
{
    public static SceneObject TabTitle(this SceneObject tab, string textKey, string ribbon)
    {
        var title = tab.UiAt("Title", 190, 130, 700, 170).Picture("art/ui/" + ribbon);
        title.Ui("Text", 0, 15, 440, 90).TextByKey(textKey, 60, Color.White, outline: 8);
        return title;
    }
}
