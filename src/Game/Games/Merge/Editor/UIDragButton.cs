namespace Pomzig;

/// <summary>A button in the editor's bars, from which an object is dragged into the jar.</summary>
public abstract class UIDragButton : Component, IPointerDown, IPointerUp
{
    public required Image iconImg;

    protected UIEditMode levelEditor = null!;
    protected ItemObjectSO itemObject = null!;

    /// <summary>The object that is being dragged.</summary>
    SceneObject? obj;

    public void Initialize(UIEditMode editor, ItemObjectSO item)
    {
        levelEditor = editor;
        itemObject = item;
        iconImg.Sprite = item.icon;
        Owner.ActiveSelf = true;
    }

    /// <summary>Creates the object to be dragged.</summary>
    protected abstract SceneObject? Create();

    void IPointerDown.PointerDown(in PointerEvent e)
    {
        obj = Create();
        if (obj != null) UIEditMode.DisablePhysic(obj);
    }

    void IPointerUp.PointerUp(in PointerEvent e)
    {
        if (!obj.Exists()) return;
        if (levelEditor.gridDraw.TileAt(obj.Position) is { } tile)
        {
            tile.SetObject(obj);
            Release(obj);
        }
        else if (levelEditor.adventureMode.GetBoundsMap().Contains(obj.Position))
        {
            // It stays where it is, but can be picked up again.
            Release(obj);
            obj.GetOrNull<Body>()?.Kind = BodyKind.Static;
        }
        else
        {
            obj.Destroy();
        }
        levelEditor.EndHighlight();
        obj = null;
    }

    protected virtual void Release(SceneObject released) => UIEditMode.EnablePhysic(released);

    protected override void OnFrame()
    {
        if (!obj.Exists() || Input.Touches.Count == 0) return;
        obj.Position = levelEditor.adventureMode.mainCamera.ToWorld(Input.Touches[0].Screen);
        levelEditor.Highlight(obj.Position);
    }
}
