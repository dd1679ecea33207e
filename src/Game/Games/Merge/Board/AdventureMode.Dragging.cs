using MergeBoard;

// The booster that carries a fruit to another place.
public partial class AdventureMode
{
    const float PutBackReach = 0.5f;

    static readonly Color carried = Color.White.WithAlpha(0.5f), refused = new(1, 0, 0, 0.5f);
    static readonly List<Collider> inTheWay = [];

    /// <summary>Whether a fruit is being dragged, and whether it may be put down where it is.</summary>
    public bool dragFruit, validDragFruit;
    public Fruit? currentDragFruit;
    public Vector2 originalDragFruitPos;

    void PickUp(Fruit fruit)
    {
        fruit.Tint = carried;
        // Drawn in front of the jar, as it may be dragged past its edges.
        fruit.SetDepth(Depth.Flash);
        (currentDragFruit, originalDragFruitPos) = (fruit, fruit.position);
        dragFruit = validDragFruit = true;
        EnableHighLight(false);
    }

    void HandleDragFruit()
    {
        if (!dragFruit || Finger is not { } finger) return;
        if (!currentDragFruit.Exists())
        {
            dragFruit = false;
            return;
        }
        if (finger.Phase != TouchPhase.Ended) Carry(currentDragFruit, mainCamera.ToWorld(finger.Screen), Pointers.IsOverUi(finger.Screen));
        else if (validDragFruit && Vector2.Distance(currentDragFruit.position, originalDragFruitPos) < PutBackReach) currentDragFruit.MoveTo(originalDragFruitPos);
        else if (validDragFruit)
        {
            PutDown(currentDragFruit);
            Finish(EBoosterType.DRAG);
        }
    }

    void Carry(Fruit fruit, Vector2 place, bool isOverUi)
    {
        fruit.DisablePhysic();
        fruit.MoveTo(place);
        validDragFruit = !isOverUi && GetBoundsMap().Contains(place) && Physics.InCircle(place, fruit.Radius() / 2, inTheWay, 1u << Placing.ObjectLayer) == 0;
        fruit.Tint = validDragFruit ? carried : refused;
    }

    void PutDown(Fruit fruit)
    {
        dragFruit = false;
        currentDragFruit = null;
        fruit.Tint = Color.White;
        fruit.SetDepth(Depth.Fruits);
        var reach = mapSize.X / 2 - fruit.Radius();
        fruit.MoveTo(new Vector2(Math.Clamp(fruit.position.X, -reach, reach), MathF.Max(fruit.position.Y, Floor + fruit.Radius())));
        fruit.EnablePhysic();
        fruit.dropTimer = (float)Time.Now + DropGrace;
    }

    /// <summary>Puts the fruit back when the booster is cancelled.</summary>
    void PutBack()
    {
        if (!currentDragFruit.Exists()) return;
        // If the level was won, it pops where it is.
        if (!isFinished) currentDragFruit.MoveTo(originalDragFruitPos);
        PutDown(currentDragFruit);
    }
}
