/// <summary>Places counted as in the drawings: from the upper left corner, y down.</summary>
static class ScreenPlaces
{
    /// <summary>A child whose upper left corner lies at a place of its parent.</summary>
    public static SceneObject UiAt(this SceneObject parent, string name, float left, float top, float width, float height) =>
        parent.Ui(name, left + width / 2, -top - height / 2, width, height, anchor: new Vector2(0, 1));
}
