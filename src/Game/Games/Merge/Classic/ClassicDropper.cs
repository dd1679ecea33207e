namespace Merge;

/// <summary>Base class of the endless game's droppers.</summary>
public abstract class ClassicDropper : Component
{
    const float DropJitter = 0.012f;

    /// <summary>Fruits that merges create.</summary>
    public required FruitItemObjectSO[] fruitPrefabs;

    /// <summary>Fruits that the player drops.</summary>
    public required FruitItemObjectSO[] spawnableFruits;

    /// <summary>The fruit that is dropped once after <see cref="SpawnSpecialFruit"/>.</summary>
    public FruitItemObjectSO? specialFruit;
    public required SceneObject fruitsParent;
    public required float fruitYSpawnPos;
    public required LineRenderer fruitLineRenderer;

    /// <summary>The dropper above the jar.</summary>
    public required SceneObject stick;

    /// <summary>The dropper's animated figure.</summary>
    public required RigRenderer dropper;
    public required SpriteRenderer nextFruitRenderer;

    public int nextfruitIndex;
    public Fruit? currentFruit;
    public bool canControl, isControlling, canSpawnSpecialFruit;

    /// <summary>Whether the current touch began on the jar.</summary>
    bool isOnJar;

    protected abstract float LineLength { get; }

    public void SetNextFruitIndex() => nextfruitIndex = Dice.Shared.Next(spawnableFruits.Length);

    public string GetNextFruitName() => spawnableFruits[nextfruitIndex].itemName;
    public Sprite? GetNextFruitSprite() => spawnableFruits[nextfruitIndex].icon;

    public virtual void SpawnSpecialFruit() => canSpawnSpecialFruit = true;

    public void ShowLine() => fruitLineRenderer.Owner.ActiveSelf = true;
    public void HideLine() => fruitLineRenderer.Owner.ActiveSelf = false;

    /// <summary>Returns the position above the finger, clamped so that the fruit stays between the walls.</summary>
    public Vector2 GetSpawnPosition()
    {
        var maxX = MergeBalance.Current.feel.width / 2 - (currentFruit.OrNull()?.Radius() ?? 0);
        return new(Math.Clamp(GetClickedWorldPosition().X, -maxX, maxX), fruitYSpawnPos);
    }

    public static Vector2 GetClickedWorldPosition() =>
        Input.Touches.Count == 0 ? Vector2.Zero : Camera.Main!.ToWorld(Input.Touches[0].Screen);

    protected override void OnCreate() => MergeManager.onMergeProcess += MergeProcessedCallback;
    protected override void OnDestroy() => MergeManager.onMergeProcess -= MergeProcessedCallback;

    protected override void OnStart()
    {
        canControl = true;
        HideLine();
        ShowNextFruit();
    }

    protected override void OnFrame()
    {
        if (GameManager.GameState != EGameState.RUNNING || Input.Touches.Count == 0) return;
        var finger = Input.Touches[0];
        if (finger.Phase == TouchPhase.Began) isOnJar = !Pointers.IsOverUi(finger.Screen);
        if (!isOnJar) return;

        // Checked every frame, not just on Began: a touch may begin before the next
        // fruit is ready or, after a pause, while one still hangs.
        if (canControl && !isControlling) Press();
        if (!isControlling) return;
        if (finger.Phase == TouchPhase.Ended) Release();
        else Drag();
    }

    void Press()
    {
        ShowLine();
        SpawnFruit();
        ShowNextFruit();
        Drag();
        isControlling = true;
    }

    void ShowNextFruit()
    {
        nextFruitRenderer.Sprite = GetNextFruitSprite();
        nextFruitRenderer.Owner.LocalScale = new Vector2(spawnableFruits[nextfruitIndex].nextFruitScale);
    }

    protected abstract void SpawnFruit();
    protected abstract void Release();

    protected void Drag()
    {
        PlaceLinePosition();
        var position = GetSpawnPosition();
        stick.Position = position;
        if (currentFruit.Exists()) currentFruit.MoveTo(position - new Vector2(0, currentFruit.Radius()));
    }

    protected void PlaceLinePosition()
    {
        var from = GetSpawnPosition();
        fruitLineRenderer.Points.Clear();
        fruitLineRenderer.Points.AddRange([from, from - new Vector2(0, LineLength)]);
    }

    /// <summary>Creates a fruit in its own holder. Merging destroys both.</summary>
    protected Fruit CreateFruit(FruitItemObjectSO kind, Vector2 position)
    {
        var fruit = kind.GetObject(new SceneObject("Holder", fruitsParent))!;
        fruit.MoveTo(position);
        fruit.Initialize();
        return fruit;
    }

    protected void Drop(Fruit fruit)
    {
        AudioManager.Instance?.PlayOneShot("Drop");
        dropper.Play("drop");
        dropper.Queue("idle", loop: true);
        // Offset slightly, so that the fruit never balances exactly on top of another.
        fruit.MoveTo(fruit.position + new Vector2(Dice.Between(-DropJitter, DropJitter), 0));
        fruit.EnablePhysic();
        fruit.StartDrop();
    }

    void MergeProcessedCallback(FruitType fruitType, Vector2 position)
    {
        if (Array.Find(fruitPrefabs, kind => kind.fruitType == fruitType) is not { } kind) return;
        var fruit = CreateFruit(kind, position);
        fruit.EnablePhysic();
        fruit.hasContacted = true;
        fruit.isDropped = true;
        fruit.jelly.Pop(0.6f);
        fruit.face.Laugh(1);
    }
}
