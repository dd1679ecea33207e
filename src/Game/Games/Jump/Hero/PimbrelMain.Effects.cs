namespace PimbrelJump;

public sealed partial class PimbrelMain
{
    public Effect landing_fx_perfect = null!, landing_fx = null!, takeOff = null!, hitLeft = null!, hitRight = null!, combo = null!;
    public Effect FxHightScore = null!, FxHightScore1 = null!, FxHightScoreBackGround = null!, comboFly = null!, changeSkinPimbrel = null!;

    public void PlayFx() => landing_fx.Play();
    public void PlayFxCombo() => combo.Play();
    public void EndFxCombo() => combo.Stop();
    public void PlayFxHightScore() => FxHightScore.Play();
    public void PlayFxComboCape() => comboFly.Play();
    public void EndFxComboCape() => comboFly.Stop();
    public void ChangeSkinPimbrel() => changeSkinPimbrel.Play();

    public void PlayFxHightScoreBackGround()
    {
        FxHightScoreBackGround.Play();
        FxHightScore1.Play();
    }
}
