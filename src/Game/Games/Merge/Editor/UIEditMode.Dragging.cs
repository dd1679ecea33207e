namespace Pomzig;

// What the pointer does in the jar.
public partial class UIEditMode
{
    /// <summary>A drag shorter than this is a tap, which opens the panel of a cup or a chain.</summary>
    const float LongestTap = 0.15f;

    SceneObject? objSelect;
    Tile? tileSelect;
    Vector2 pickedAt;
    bool freezeObject;

    /// <summary>The cup and the chain that the panels edit.</summary>
    public Cup? cupObject { get; private set; }
    public ChainMission? chainObject { get; private set; }

    protected override void OnFrame()
    {
        if (showInfo || Input.Touches.Count == 0) return;
        var touch = Input.Touches[0];
        var place = adventureMode.mainCamera.ToWorld(touch.Screen);
        if (touch.Phase == TouchPhase.Began) PickUp(touch.Screen, place);
        if (objSelect.Exists())
        {
            objSelect.Position = place;
            Highlight(place);
        }
        if (touch.Phase == TouchPhase.Ended) PutDown(touch.Screen, place);
    }

    /// <summary>Highlights the cell under the pointer.</summary>
    public void Highlight(Vector2 place)
    {
        tileSelect?.SetHighLight(false);
        tileSelect = gridDraw.TileAt(place);
        tileSelect?.SetHighLight(true);
    }

    public void EndHighlight()
    {
        tileSelect?.SetHighLight(false);
        tileSelect = null;
    }

    /// <summary>Turns an object's physics back on after it was dragged.</summary>
    public static void EnablePhysic(SceneObject thing)
    {
        if (thing.Get<Body>() is not { } body) return;
        (body.Velocity, body.Simulated) = (Vector2.Zero, true);
        body.Kind = thing.Get<BaseItem>() is { staysPut: true } ? BodyKind.Static : BodyKind.Dynamic;
    }

    public static void DisablePhysic(SceneObject thing)
    {
        if (thing.Get<Body>() is { } body) body.Kind = BodyKind.Static;
    }

    void PickUp(Vector2 screen, Vector2 place)
    {
        if (AdventureMode.IsPointerOverUIObject()) return;
        if (Physics.At(place)?.Owner is not { } hit) return;
        var thing = hit.GetAbove<BaseItem>()?.Owner ?? hit.GetAbove<Fruit>()?.Owner;
        if (thing == null) return;
        if (freezeObject)
        {
            freezeObject = false;
            if (thing.Get<Ice>() == null && thing.Get<ChainMission>() == null) adventureMode.PutInIce(thing, thing.Position);
            return;
        }
        (objSelect, pickedAt) = (thing, place);
        DisablePhysic(thing);
        trashBinRect.ActiveSelf = true;
    }

    void PutDown(Vector2 screen, Vector2 place)
    {
        if (objSelect.Exists())
        {
            var isTap = Vector2.Distance(place, pickedAt) < LongestTap;
            if (trashBinRect.Rect!.Contains(Canvas.FromScreen(screen))) objSelect.Destroy();
            else if (objSelect.Get<ChainMission>() != null) objSelect.Position = new Vector2(0, place.Y);
            else if (gridDraw.TileAt(place) is { } tile) tile.SetObject(objSelect);
            else objSelect.Destroy();
            EnablePhysic(objSelect);
            if (isTap) OpenPanelOf(objSelect);
        }
        EndHighlight();
        trashBinRect.ActiveSelf = false;
        objSelect = null;
    }

    void OpenPanelOf(SceneObject thing)
    {
        if (thing.Get<Cup>() is { } cup)
        {
            cupObject = cup;
            uICupInfoPanel.Active();
        }
        else if (thing.Get<ChainMission>() is { } chain)
        {
            chainObject = chain;
            uIChainInfoPanel.Active();
        }
    }
}
