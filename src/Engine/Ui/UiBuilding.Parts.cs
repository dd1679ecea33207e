namespace Engine;

public static partial class UiBuilding
{
    /// <summary>Passes the object to a block of code, so that the code of its children is indented below it.</summary>
    public static SceneObject With(this SceneObject o, Action<SceneObject> build)
    {
        build(o);
        return o;
    }

    /// <summary>Adds a child that fills its parent except for a margin on each side.</summary>
    public static SceneObject UiFill(this SceneObject parent, string name, Border margin)
    {
        var child = parent.UiFill(name);
        child.Rect!.OffsetMin = new Vector2(margin.Left, margin.Bottom);
        child.Rect.OffsetMax = -new Vector2(margin.Right, margin.Top);
        return child;
    }

    /// <summary>Adds a text in a child over the object's image, as on a button; the margin keeps it off the edges.</summary>
    public static SceneObject Caption(this SceneObject o, string text, float size = 44, Color? color = null, float outline = 6,
        Border? margin = null)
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
    public static SceneObject Grid(this SceneObject o, int columns, Vector2 gap, Vector2 cell = default, Vector2? align = null,
        Border padding = default, bool fit = false)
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
        if (horizontal) content.Rect!.AnchorMin = Vector2.Zero;
        else content.Rect!.AnchorMax = Vector2.One;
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
