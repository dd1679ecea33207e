namespace Hub;

/// <summary>Positions as in the artwork: from the upper left corner, with y pointing down.</summary>
static class TopLeftLayout
{
    /// <summary>Adds a child with its upper left corner at a position in the parent.</summary>
    public static SceneObject UiAt(this SceneObject parent, string name, float left, float top, float width, float height) =>
        parent.Ui(name, left + width / 2, -top - height / 2, width, height, anchor: new Vector2(0, 1));
}
