namespace Hub;

/// <summary>Snaps a horizontal scroll view to whole pages; a flick turns one page.</summary>
public sealed class PageSnap : Component, IDrag
{
    const float FlickDistance = 60, SnapSpeed = 14;

    public required ScrollView View;

    int count = 1, page;
    bool isDragging;
    Vector2 dragStart;

    /// <summary>Index of the page nearest to the centre.</summary>
    public int Nearest => (int)MathF.Round(View.ScrollPosition.X * (count - 1));

    float PagePosition => count < 2 ? 0 : page / (count - 1f);

    /// <summary>Sets the number of pages, and jumps to the one with index <paramref name="first"/>.</summary>
    public void SetUp(int pages, int first)
    {
        count = Math.Max(pages, 1);
        page = first;
        isDragging = false;
        View.ScrollPosition = new Vector2(PagePosition, 1);
    }

    void IDrag.DragBegin(in PointerEvent e)
    {
        isDragging = true;
        dragStart = e.World - e.Delta;
    }

    void IDrag.Drag(in PointerEvent e) { }

    void IDrag.DragEnd(in PointerEvent e)
    {
        isDragging = false;
        var dragged = dragStart.X - e.World.X;
        if (MathF.Abs(dragged) >= FlickDistance) page = Math.Clamp(page + MathF.Sign(dragged), 0, count - 1);
    }

    protected override void OnLateFrame()
    {
        if (isDragging || count < 2) return;
        var position = View.ScrollPosition.X;
        if (MathF.Abs(position - PagePosition) < 1e-4f) return;
        var fraction = 1 - MathF.Exp(-SnapSpeed * Time.UnscaledDelta);
        View.ScrollPosition = new Vector2(float.Lerp(position, PagePosition, fraction), 1);
    }
}
