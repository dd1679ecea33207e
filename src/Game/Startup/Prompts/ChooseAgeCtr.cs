namespace duzero.sdk;

/// <summary>Changes the age in steps, and stores the answer for the ad networks.</summary>
public sealed class ChooseAgeCtr : Component
{
    public required Label Agetxt;
    public required Button ConfirmBtn;
    public required Button LeftBtn;
    public required Button RightBtn;
    public int minValue;
    public int maxValue;
    public int currValue = 18;

    /// <summary>Whether the player has changed the age; until then it is unknown.</summary>
    bool hasChanged;

    protected override void OnStart()
    {
        LeftBtn.Clicked += PreClick;
        RightBtn.Clicked += NextClick;
        ConfirmBtn.Clicked += StoreAge;
        Agetxt.Text = "---";
    }

    public void PreClick() => Step(-1);
    public void NextClick() => Step(1);

    void StoreAge()
    {
        if (hasChanged) AdPrivacy.SetAge(currValue);
    }

    void Step(int delta)
    {
        hasChanged = true;
        currValue = Math.Clamp(currValue + delta, minValue, maxValue);
        Agetxt.SetValue(currValue);
        Agetxt.Owner.LocalScale = Vector2.One;
        Agetxt.Owner.ScaleTo(1.15f, 0.07f).Loops(2, LoopKind.Yoyo).Unscaled();
    }
}
