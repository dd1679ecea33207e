namespace PimbrelJump;

public sealed partial class GameManager
{
    public void SetUpUIStatGame() { }
    public void StartGame() { }
    public void Booster() { }
    public void Shield() { }
    public void GameOver() { }
    public void Revive() { }
    public void ComeBackGamePlay() { }
    public void EndPerfeact() { }
    public void OpenGameOverPopUp() { }
    public void OpenUiSkin() { }
    public void Pause() => OnPause?.Invoke();
    public void Resume() => OnResume?.Invoke();
    public void Home() { }
    public void ShowFullAds() { }
    public void MoveNewMap() { }
    public void PlayFXBackGround() { }
    public void EndFXBackGround() { }
}
