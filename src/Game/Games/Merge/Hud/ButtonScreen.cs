/// <summary>A tab. When it is selected, its icon rises and its name appears. Nothing in the game uses this.</summary>
public sealed class ButtonScreen : Component
{
    const float RiseTime = 0.3f, RiseHeight = 70;

    public required Image btnImg;
    public required SceneObject IconImage, textObj;

    /// <summary>Sprites when normal and when selected.</summary>
    public Sprite[] spBtn = [];

    Action? clickAction;

    public void SetEventClick(Action action) => clickAction = action;

    public void Select()
    {
        AudioManager.Instance?.PlayOneShot("Button");
        clickAction?.Invoke();
    }

    public void OnSelectButton()
    {
        btnImg.Sprite = spBtn[1];
        textObj.ActiveSelf = true;
        textObj.LocalScale = Vector2.Zero;
        textObj.ScaleTo(1, RiseTime).Ease(Ease.OutQuad).Id(this);
        IconImage.Rect.AnchoredPosition = Vector2.Zero;
        IconImage.AnchorYTo(RiseHeight, RiseTime).Ease(Ease.OutQuad).Id(this);
    }

    public void OnDeselectButton()
    {
        Tweens.Kill(this);
        textObj.ActiveSelf = false;
        IconImage.Rect.AnchoredPosition = Vector2.Zero;
        btnImg.Sprite = spBtn[0];
    }

    protected override void OnCreate()
    {
        Get<Button>().Clicked += Select;
        OnDeselectButton();
    }

    protected override void OnDisable() => Tweens.Kill(this);
}
