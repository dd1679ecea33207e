using MergeBoard;

// The booster that moves a fruit to another position.
public sealed partial class AdventureMode
{
    const float ReturnDistance = 0.5f;

    static readonly Color dragTint = Color.White.WithAlpha(0.5f), invalidTint = new(1, 0, 0, 0.5f);
    static readonly List<Collider> obstacles = [];

    /// <summary>Whether a fruit is being dragged.</summary>
    public bool dragFruit;

    /// <summary>Whether the dragged fruit may be put down where it is.</summary>
    public bool validDragFruit;
    public Fruit? currentDragFruit;
    public Vector2 originalDragFruitPos;

    void PickUp(Fruit fruit)
    {
        fruit.Tint = dragTint;
        // The fruit is drawn in front of the jar, as it may be dragged past the jar's edges.
        fruit.SetDepth(Depth.Flash);
        currentDragFruit = fruit;
        originalDragFruitPos = fruit.position;
        dragFruit = true;
        validDragFruit = true;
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
        if (finger.Phase != TouchPhase.Ended)
        {
            DragTo(currentDragFruit, mainCamera.ToWorld(finger.Screen), Pointers.IsOverUi(finger.Screen));
        }
        else if (validDragFruit && Vector2.Distance(currentDragFruit.position, originalDragFruitPos) < ReturnDistance)
        {
            currentDragFruit.MoveTo(originalDragFruitPos);
        }
        else if (validDragFruit)
        {
            PutDown(currentDragFruit);
            Finish(EBoosterType.DRAG);
        }
    }

    void DragTo(Fruit fruit, Vector2 position, bool isOverUi)
    {
        fruit.DisablePhysic();
        fruit.MoveTo(position);
        validDragFruit = !isOverUi && GetBoundsMap().Contains(position)
            && Physics.InCircle(position, fruit.Radius() / 2, obstacles, 1u << JarWorld.ObjectLayer) == 0;
        fruit.Tint = validDragFruit ? dragTint : invalidTint;
    }

    void PutDown(Fruit fruit)
    {
        dragFruit = false;
        currentDragFruit = null;
        fruit.Tint = Color.White;
        fruit.SetDepth(Depth.Fruits);
        var maxX = mapSize.X / 2 - fruit.Radius();
        fruit.MoveTo(new Vector2(Math.Clamp(fruit.position.X, -maxX, maxX), MathF.Max(fruit.position.Y, Floor + fruit.Radius())));
        fruit.EnablePhysic();
        fruit.dropTimer = (float)Time.Now + DropGrace;
    }

    /// <summary>Puts the fruit back when the booster is cancelled.</summary>
    void PutBack()
    {
        if (!currentDragFruit.Exists()) return;
        // If the level was won, the fruit pops where it is.
        if (!isFinished) currentDragFruit.MoveTo(originalDragFruitPos);
        PutDown(currentDragFruit);
    }
}
