namespace Engine;

/// <summary>Short helpers for layouts, so that the code of a screen reads like an outline.</summary>
public static partial class UiBuilding
{
    /// <summary>Creates a root object with a canvas.</summary>
    public static SceneObject NewCanvas(string name, int order, Action<SceneObject>? build = null) =>
        SceneObject.Build(name, null, root =>
        {
            var rect = root.MakeRect();
            rect.SizeDelta = Canvas.Size;
            root.Add(new Canvas { Order = order });
            build?.Invoke(root);
        });

    /// <summary>Adds a child with a rectangle; its position is relative to the anchor, (0.5, 0.5) being the parent's centre.</summary>
    public static SceneObject Ui(this SceneObject parent, string name, float x = 0, float y = 0, float width = 100, float height = 100,
        Vector2? anchor = null, Vector2? pivot = null)
    {
        var child = new SceneObject(name, parent);
        var rect = child.MakeRect();
        rect.AnchorMin = rect.AnchorMax = anchor ?? new Vector2(0.5f);
        rect.Pivot = pivot ?? new Vector2(0.5f);
        rect.AnchoredPosition = new Vector2(x, y);
        rect.SizeDelta = new Vector2(width, height);
        return child;
    }

    /// <summary>Adds a child that fills its parent except for a margin.</summary>
    public static SceneObject UiFill(this SceneObject parent, string name, float margin = 0)
    {
        var child = new SceneObject(name, parent).FillParent();
        child.Rect!.SizeDelta = new Vector2(-2 * margin);
        return child;
    }

    /// <summary>Makes the object fill its parent.</summary>
    public static SceneObject FillParent(this SceneObject o)
    {
        var rect = o.MakeRect();
        rect.AnchorMin = Vector2.Zero;
        rect.AnchorMax = Vector2.One;
        rect.AnchoredPosition = Vector2.Zero;
        rect.SizeDelta = Vector2.Zero;
        o.LocalScale = Vector2.One;
        return o;
    }

    /// <summary>Shows an image in the object's rectangle.</summary>
    public static SceneObject Picture(this SceneObject o, string path, Color? tint = null, bool takesPointers = false)
    {
        o.Add(new Image
        {
            Sprite = Assets.Sprite(path),
            Tint = tint ?? Color.White,
            TakesPointers = takesPointers || o.GetOrNull<Button>() != null,
        });
        return o;
    }

    /// <summary>Shows a text in the object's rectangle; letters shrink when it is too long.</summary>
    public static SceneObject Text(this SceneObject o, string text, float size = 40, Color? color = null, float outline = 0,
        Align align = Align.Center, bool wrap = false, bool bold = true)
    {
        o.Add(new Label
        {
            Text = text,
            Style = new TextStyle { Size = size, Outline = outline, Align = align, Bold = bold },
            Tint = color ?? Color.Hex("#3B2140"),
            Wrap = wrap,
            BestFit = true,
        });
        return o;
    }

    /// <summary>Makes the object tappable; the pointer hits its graphic or one below it.</summary>
    public static SceneObject OnTap(this SceneObject o, Action? clicked)
    {
        if (o.FindBelow<Image>(withInactive: true) is { } graphic) graphic.TakesPointers = true;
        else if (o.GetOrNull<Label>() is { } label) label.TakesPointers = true;
        o.GetOrAdd<Button>().Clicked += clicked;
        return o;
    }
}
