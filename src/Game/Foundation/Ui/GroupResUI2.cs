/// <summary>A bubble that previews a row of reward entries; the next touch closes it.</summary>
public class GroupResUI2 : Component
{
    /// <summary>The bubble itself, hidden until a preview is requested.</summary>
    public required SceneObject holder;
    public required ListResUI listResUI;

    /// <summary>The object that the bubble points at; defaults to the component's own.</summary>
    public SceneObject? anchorPreview;

    /// <summary>The area in which the bubble stays; defaults to the whole screen.</summary>
    public SceneObject? rectView;
    public Vector2 offsetPreview;

    List<DataResource> items = [];

    public void Initialized(List<DataResource> items)
    {
        this.items = items;
        Owner.ActiveSelf = true;
        ClickPreview();
    }

    public void SetOffset(Vector2 offset) => offsetPreview = offset;

    public virtual void SetAnchorPreview(SceneObject anchor)
    {
        anchorPreview = anchor;
        Owner.Position = anchor.Position;
    }

    public void ClickPreview()
    {
        listResUI.Init(items);
        Place(items.Count);
        Tweens.Kill(this);
        holder.LocalScale = Vector2.Zero;
        holder.ActiveSelf = true;
        holder.ScaleTo(1, 0.2f).Ease(Ease.OutBack).Unscaled().Id(this);
    }

    protected virtual void Place(int count) { }

    protected override void OnFrame()
    {
        if (holder.ActiveSelf && Input.IsHeld) holder.ActiveSelf = false;
    }

    protected override void OnDestroy() => Tweens.Kill(this);
}
