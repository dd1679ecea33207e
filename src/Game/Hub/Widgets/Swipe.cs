/// <summary>A row of items that snaps to one of them, makes it larger, and can be stepped through with buttons.</summary>
public sealed class Swipe : Component
{
    /// <summary>Fraction of the remaining distance covered in each frame.</summary>
    const float Smoothing = 0.1f;

    /// <summary>How far, in items, a drag has to move the row to select the next item.</summary>
    const float DragThreshold = 0.15f;
    const float SelectedSize = 1, SelectedImageSize = 1.2f, OtherSize = 0.8f;

    public required ScrollView scrollbar;

    /// <summary>Parent of the buttons.</summary>
    public required SceneObject patherBtn;

    /// <summary>Parent of the images that belong to the buttons.</summary>
    public required SceneObject imageContent;

    /// <summary>Receives the index of an item selected with a button.</summary>
    public Action<int>? selectionGame;
    public int index;

    /// <summary>Scroll position of each item, from 0 to 1.</summary>
    public float[] pos = [];

    /// <summary>The selected item and the scroll position at the start of the drag.</summary>
    (int Item, float Position)? dragStart;

    float Step => pos.Length > 1 ? 1f / (pos.Length - 1) : 1;

    public void BtnNext() => Select(index + 1);
    public void BtnBack() => Select(index - 1);
    public void WhichBtnClicked(Button btn) => Select(btn.Owner.SiblingIndex);

    protected override void OnStart()
    {
        var count = patherBtn.Children.Count;
        pos = [.. Enumerable.Range(0, count).Select(i => count > 1 ? i / (count - 1f) : 0)];
    }

    protected override void OnFrame()
    {
        var position = scrollbar.ScrollPosition.X;
        // The drag is still set in the frame in which the finger is lifted.
        if (Input.IsHeld || dragStart != null)
        {
            var start = dragStart ?? (index, position);
            var moved = ItemsMoved((position - start.Position) / Step);
            index = Math.Clamp(start.Item + moved, 0, Math.Max(pos.Length - 1, 0));
            dragStart = Input.IsHeld ? start : null;
        }
        else if (index < pos.Length)
        {
            scrollbar.ScrollPosition = scrollbar.ScrollPosition with { X = position + (pos[index] - position) * Smoothing };
        }

        for (var i = 0; i < pos.Length; i++)
        {
            Approach(patherBtn.Children[i], i == index ? SelectedSize : OtherSize);
            if (i < imageContent.Children.Count) Approach(imageContent.Children[i], i == index ? SelectedImageSize : OtherSize);
        }
    }

    /// <summary>Returns by how many items a drag changes the selection: at least one beyond the threshold.</summary>
    static int ItemsMoved(float items) =>
        MathF.Abs(items) < DragThreshold ? 0 : Math.Sign(items) * Math.Max(1, (int)MathF.Round(MathF.Abs(items)));

    void Select(int next)
    {
        if (next < 0 || next >= pos.Length || next == index) return;
        index = next;
        dragStart = null;
        selectionGame?.Invoke(index);
    }

    static void Approach(SceneObject item, float size) => item.LocalScale += (new Vector2(size) - item.LocalScale) * Smoothing;
}
