namespace PimbrelJump;

/// <summary>The first run's tutorial: stops the slices when it is time to hop and waits for a tap, four times.</summary>
public sealed class TutorialJumping : Component
{
    const int LastStep = 3;

    public required SceneObject backTutorial, HandClick;
    public required Button btnJumping;

    /// <summary>Number of completed steps.</summary>
    public int count;

    static GameManager Game => GameManager.Instance!;

    protected override void OnCreate()
    {
        Game._tutorialCall += OnHanderClickPauseGame;
        Game._RemoveTut += RemoveTut;
        btnJumping.Clicked += ResumeGame;
        Show(false);
    }

    protected override void OnDestroy()
    {
        if (Game.Exists()) Unsubscribe();
    }

    public void OnHanderClickPauseGame()
    {
        Show(true);
        SpawnFactory.Instance!.StopAllCarpetIsLife();
        Game.IsStart = false;
    }

    public void ResumeGame()
    {
        // A hop that was made too early has to end first.
        if (PimbrelMain.Instance!.isMoving) return;
        Show(false);
        PimbrelMain.Instance!.ClickToJump();
        foreach (var slice in SpawnFactory.Instance!.listCapertCurrent)
        {
            SpawnCarpet.Instance!.ShowStick(slice);
            slice.pauseMove?.Play();
        }
        Game.IsStart = true;
        count++;
        if (count > LastStep) RemoveTut();
    }

    public void RemoveTut()
    {
        Unsubscribe();
        Game.hasTutorial = false;
        Owner.Destroy();
    }

    void Show(bool isShown)
    {
        btnJumping.Owner.ActiveSelf = isShown;
        backTutorial.ActiveSelf = isShown;
        HandClick.ActiveSelf = isShown;
    }

    void Unsubscribe()
    {
        Game._tutorialCall -= OnHanderClickPauseGame;
        Game._RemoveTut -= RemoveTut;
    }
}
