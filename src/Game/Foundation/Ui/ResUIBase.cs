/// <summary>One way of drawing a reward entry.</summary>
public abstract class ResUIBase : Component
{
    bool isSetup;

    public abstract Label? TextValue { get; }
    public abstract Image? Icon { get; }

    public abstract void Init(DataResource data, Action? onClick);

    public virtual void Show()
    {
        if (!isSetup) SetUp();
        isSetup = true;
        Owner.ActiveSelf = true;
    }

    public virtual void Hide() => Owner.ActiveSelf = false;

    /// <summary>Returns whether this component can draw an entry.</summary>
    public abstract bool CanVisual(DataResource data);
    public abstract void VisualTextAmount(int value);
    public abstract DataResource? GetData();

    /// <summary>Called once, before the component is first shown.</summary>
    protected virtual void SetUp() { }
}
