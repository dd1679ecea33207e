/// <summary>Shows a level's goals as it starts; they fly to their place on the screen.</summary>
public class UIMissionContainer : PopupUI
{
    const float GrowTime = 0.7f, FlyTime = 1;

    /// <summary>Who has played for a while reads the goals faster.</summary>
    const int PractisedFrom = 7;
    const float TimeToRead = 2, PractisedTimeToRead = 1.5f;

    public SceneObject requireInfoHolder = null!, missionInfo = null!;
    public Label level = null!;
    public UIRequireDisplay requireDisplayPrefab = null!;
    public Particles missionInfoFX = null!;

    Action? OnComplete;

    /// <summary>The action runs when the goals leave, the closing when they have arrived.</summary>
    public void SetMissionRequires(MissionRequire[] requires, Vector2 targetPosition, Action? complete)
    {
        OnComplete = complete;
        level.Say("merge_level_x", DataManager.Level);
        requireDisplayPrefab.SetActive(false);
        foreach (var goal in requires) requireDisplayPrefab.Owner.Clone(requireInfoHolder).Get<UIRequireDisplay>()!.SetInfo(goal);
        missionInfo.LocalScale = Vector2.Zero;
        missionInfo.ScaleTo(1, GrowTime).Ease(Ease.OutBack).Id(this);
        Tweening.Call(DataManager.Level < PractisedFrom ? TimeToRead : PractisedTimeToRead, () => Fly(targetPosition), Owner).Unscaled().Id(this);
    }

    void Fly(Vector2 target)
    {
        new Sequence(missionInfo)
            .Append(missionInfo.MoveTo(target, FlyTime).Ease(Ease.InOutQuad))
            .Join(missionInfo.ScaleTo(0, FlyTime).Ease(Ease.InQuad))
            .Id(this).OnDone(() => Land(target));
        OnComplete?.Invoke();
    }

    void Land(Vector2 target)
    {
        const float seconds = 2;
        missionInfoFX.Owner.SetParent(Owner.Parent);
        missionInfoFX.Owner.Position = target;
        missionInfoFX.Play();
        Tweening.Call(seconds, missionInfoFX.Owner.Destroy, missionInfoFX);
        Hide();
    }
}
