/// <summary>The progress bar up to one step of a battle pass, with the step's number.</summary>
public sealed class BattlePassProgress : Component
{
    public Label txt = null!;
    public UIImage imgFill = null!;
    public SceneObject? objStar;

    public void Init(int index, float progress)
    {
        txt.SetValue(index + 1);
        imgFill.fillAmount = progress;
    }
}
