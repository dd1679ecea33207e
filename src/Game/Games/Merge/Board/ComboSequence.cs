/// <summary>A combo: a chain of merges, each within a short time of the one before.</summary>
public sealed class ComboSequence(Fruit fruit, Action<ComboSequence> onComplete)
{
    public const float TimeWindow = 0.75f;

    public Fruit fruit = fruit;
    public int count = 1;
    public float timer = TimeWindow;
    public bool isActive = true;

    public void UpdateCombo(float deltaTime)
    {
        if (!isActive) return;
        timer -= deltaTime;
        if (timer > 0) return;
        isActive = false;
        onComplete(this);
    }

    public void IncreaseCombo(Fruit next)
    {
        fruit = next;
        count++;
        timer = TimeWindow;
    }
}
