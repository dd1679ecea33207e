/*
 * Lets the first touch move objects that are already in the jar. OnFrame turns the touch into a
 * world position; PickUp selects an object when the touch begins, the object follows the pointer,
 * and PutDown handles the release. The selection in objSelect and the lit cell in tileSelect last
 * from one frame to the next until then. Nothing happens while a panel is open, as showInfo stops
 * OnFrame at once.
 */
namespace Pomzig;

// Dragging objects in the jar.
public partial class UIEditMode
{
    /// <summary>A drag shorter than this is a tap, which opens the panel of a cup or a chain.</summary>
    const float MaxTapDistance = 0.15f;

    SceneObject? objSelect;
    Tile? tileSelect;
    Vector2 dragStart;
    bool freezeObject;

    /// <summary>The cup and the chain that the panels edit.</summary>
    public Cup? cupObject { get; private set; }
    public ChainMission? chainObject { get; private set; }

    protected override void OnFrame()
    {
        if (showInfo || Input.Touches.Count == 0) return;
        var touch = Input.Touches[0];
        var position = adventureMode.mainCamera.ToWorld(touch.Screen);
        if (touch.Phase == TouchPhase.Began) PickUp(touch.Screen, position);
        // PickUp may have found nothing, so the selection decides whether there is anything to
        // move.
        if (objSelect.Exists())
        {
            objSelect.Position = position;
            Highlight(position);
        }
        if (touch.Phase == TouchPhase.Ended) PutDown(touch.Screen, position);
    }

    /// <summary>Highlights the cell under the pointer.</summary>
    public void Highlight(Vector2 position)
    {
        tileSelect?.SetHighLight(false);
        tileSelect = gridDraw.TileAt(position);
        tileSelect?.SetHighLight(true);
    }

    public void EndHighlight()
    {
        tileSelect?.SetHighLight(false);
        tileSelect = null;
    }

    /// <summary>Turns an object's physics back on after it was dragged.</summary>
    public static void EnablePhysic(SceneObject obj)
    {
        if (obj.GetOrNull<Body>() is not { } body) return;
        // Clears the old speed, so that the object doesn't fly off with it when it is let go.
        body.Velocity = Vector2.Zero;
        body.Simulated = true;
        // Items marked isStatic stay fixed; other items, and objects without a BaseItem, can fall
        // again.
        body.Kind = obj.GetOrNull<BaseItem>() is { isStatic: true } ? BodyKind.Static : BodyKind.Dynamic;
    }

    public static void DisablePhysic(SceneObject obj)
    {
        // A static body isn't moved by gravity or collisions, which would work against the
        // position that the drag sets.
        if (obj.GetOrNull<Body>() is { } body) body.Kind = BodyKind.Static;
    }

    void PickUp(Vector2 screen, Vector2 position)
    {
        if (AdventureMode.IsPointerOverUIObject()) return;
        if (Physics.At(position)?.Owner is not { } hit) return;
        var obj = hit.FindAbove<BaseItem>()?.Owner ?? hit.FindAbove<Fruit>()?.Owner;
        if (obj == null) return;
        if (freezeObject)
        {
            // The first object hit uses up the request, even if it is ice or a chain and isn't
            // frozen. A touch that hits nothing returns earlier and leaves the request open.
            freezeObject = false;
            if (obj.GetOrNull<Ice>() == null && obj.GetOrNull<ChainMission>() == null) adventureMode.PutInIce(obj, obj.Position);
            return;
        }
        objSelect = obj;
        dragStart = position;
        DisablePhysic(obj);
        trashBinRect.ActiveSelf = true;
    }

    void PutDown(Vector2 screen, Vector2 position)
    {
        if (objSelect.Exists())
        {
            // Only the start and the end count, so a long drag that returns to its start is also a
            // tap.
            var isTap = Vector2.Distance(position, dragStart) < MaxTapDistance;
            if (trashBinRect.Rect!.Contains(Canvas.FromScreen(screen))) objSelect.Destroy();
            else if (objSelect.GetOrNull<ChainMission>() != null) objSelect.Position = new Vector2(0, position.Y);
            else if (gridDraw.TileAt(position) is { } tile) tile.SetObject(objSelect);
            else objSelect.Destroy();
            EnablePhysic(objSelect);
            if (isTap) OpenPanelFor(objSelect);
        }
        EndHighlight();
        trashBinRect.ActiveSelf = false;
        objSelect = null;
    }

    void OpenPanelFor(SceneObject obj)
    {
        if (obj.GetOrNull<Cup>() is { } cup)
        {
            // Has to be set for the panel, whose Apply reads it when a fruit is confirmed.
            cupObject = cup;
            uICupInfoPanel.Active();
        }
        else if (obj.GetOrNull<ChainMission>() is { } chain)
        {
            chainObject = chain;
            uIChainInfoPanel.Active();
        }
    }
}
