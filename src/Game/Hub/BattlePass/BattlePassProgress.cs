/// <summary>The progress bar up to one step of a battle pass, with the step's number.</summary>
public sealed class BattlePassProgress : Component
{
    public required Label txt;
    public required UIImage imgFill;
    public SceneObject? objStar;

    public void Init(int index, float progress)
    {
        txt.SetValue(index + 1);
        imgFill.fillAmount = progress;
    }
}
