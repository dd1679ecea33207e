namespace Engine;

/// <summary>Short helpers for layouts, so that the code of a screen reads like an outline.</summary>
public static class UiBuilding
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
        rect.AnchorMin = anchor ?? new Vector2(0.5f);
        rect.AnchorMax = rect.AnchorMin;
        rect.Pivot = pivot ?? new Vector2(0.5f);
        rect.AnchoredPosition = new Vector2(x, y);
        rect.SizeDelta = new Vector2(width, height);
        return child;
    }

    /// <summary>Adds a child that fills its parent except for a margin.</summary>
    public static SceneObject UiFill(this SceneObject parent, string name, float margin = 0)
    {
        var child = new SceneObject(name, parent).FillParent();
        child.Rect.SizeDelta = new Vector2(-2 * margin);
        return child;
    }

    /// <summary>Adds a child that fills its parent except for a margin on each side.</summary>
    public static SceneObject UiFill(this SceneObject parent, string name, Border margin)
    {
        var child = parent.UiFill(name);
        child.Rect.OffsetMin = new Vector2(margin.Left, margin.Bottom);
        child.Rect.OffsetMax = -new Vector2(margin.Right, margin.Top);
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

    /// <summary>Passes the object to a block of code, so that the code of its children is indented below it.</summary>
    public static SceneObject With(this SceneObject o, Action<SceneObject> build)
    {
        build(o);
        return o;
    }

    /// <summary>Adds a text in a child over the object's image, as on a button; the margin keeps it off the edges.</summary>
    public static SceneObject Caption(this SceneObject o, string text, float size = 44,
        Color? color = null, float outline = 6, Border? margin = null)
    {
        o.UiFill("Text", margin ?? new Border(20, 14, 20, 8)).Text(text, size, color ?? Color.White, outline);
        return o;
    }

    /// <summary>Adds an image in a child, positioned from the object's centre, that keeps its proportions.</summary>
    public static SceneObject Icon(this SceneObject o, string path, float size, float x = 0, float y = 0)
    {
        o.Ui("Icon", x, y, size, size).Picture(path).Get<Image>().KeepProportions = true;
        return o;
    }

    /// <summary>Shows a figure, as large as fits into the object's rectangle.</summary>
    public static SceneObject Figure(this SceneObject o, string path, string animation = "", bool loop = true, string skin = "")
    {
        o.Add<RigRenderer>(r =>
        {
            r.Figure = path;
            r.Skin = skin;
            if (animation != "") r.Play(animation, loop);
        });
        return o;
    }

    /// <summary>Lays the children out in a row, centred by default.</summary>
    public static SceneObject Row(this SceneObject o, float gap = 0, Vector2? align = null, Border padding = default, bool fit = false) =>
        o.Stacked(StackLayout.Across, new Vector2(gap), align ?? new Vector2(0.5f), padding, fit);

    /// <summary>Lays the children out below each other, from the top by default.</summary>
    public static SceneObject Column(this SceneObject o, float gap = 0, Vector2? align = null, Border padding = default,
        bool fit = false) =>
        o.Stacked(StackLayout.Down, new Vector2(gap), align ?? new Vector2(0.5f, 1), padding, fit);

    /// <summary>Lays the children out in a grid with the given number of columns; 0 means as many as fit.</summary>
    public static SceneObject Grid(this SceneObject o, int columns, Vector2 gap, Vector2 cell = default,
        Vector2? align = null, Border padding = default, bool fit = false)
    {
        o.Stacked(StackLayout.Grid, gap, align ?? new Vector2(0.5f, 1), padding, fit);
        var stack = o.Get<Stack>();
        stack.Columns = columns;
        stack.Cell = cell;
        return o;
    }

    static SceneObject Stacked(this SceneObject o, StackLayout layout, Vector2 gap, Vector2 align, Border padding, bool fit)
    {
        o.Add(new Stack { Layout = layout, Gap = gap, Alignment = align, Padding = padding, FitOwnSize = fit });
        return o;
    }

    /// <summary>
    /// Makes the object a scroll view and returns its content. Put a <see cref="Column"/>,
    /// a <see cref="Row"/> or a <see cref="Grid"/> that fits its own size on it.
    /// </summary>
    public static SceneObject Scrolled(this SceneObject o, bool horizontal = false, float cornerRadius = 0)
    {
        var content = o.Ui("Content", anchor: new Vector2(0, 1), pivot: new Vector2(0, 1));
        if (horizontal) content.Rect.AnchorMin = Vector2.Zero;
        else content.Rect.AnchorMax = Vector2.One;
        content.Rect.SizeDelta = Vector2.Zero;
        o.Add(new Mask { CornerRadius = cornerRadius });
        o.Add(new ScrollView { Content = content, Horizontal = horizontal, Vertical = !horizontal });
        return content;
    }

    /// <summary>Makes the object a bar that shows a value from 0 to 1: its own image is the frame, the given one fills it.</summary>
    public static Slider Bar(this SceneObject o, string fillPath, Border margin, float value = 0)
    {
        var fill = o.UiFill("Fill", margin).Picture(fillPath);
        fill.Get<Image>().Fill = FillMode.LeftToRight;
        return o.Add(new Slider { Interactable = false, FillPart = fill, Value = value });
    }
}
