using System.Globalization;

// Goals and score.
public partial class UILevelModeScreen
{
    const float ScoreTime = 0.65f;

    /// <summary>The first goal; the others are copies of it.</summary>
    public UIRequireDisplay requireDisplayPrefab = null!;

    /// <summary>Parent of the goals.</summary>
    public SceneObject requireHolder = null!;
    public SceneObject scoreCountGameObject = null!;
    public Label scoreCountText = null!;

    readonly List<UIRequireDisplay> listRequireDisplay = [];
    int displayedScore, actualScore;

    /// <summary>Final position of the goals, available while they are still hidden.</summary>
    public Vector2 requireHolderPos { get; private set; }

    /// <summary>Returns the display of a goal, for icons to fly to.</summary>
    public UIRequireDisplay? DisplayOf(MissionRequire goal) => listRequireDisplay.Find(display => display.missionRequire == goal);

    public void UpdateMissionDisplay(MissionRequire[] missionRequires)
    {
        for (var i = listRequireDisplay.Count; i < missionRequires.Length; i++)
            listRequireDisplay.Add(requireDisplayPrefab.Owner.Clone(requireHolder).Get<UIRequireDisplay>());
        for (var i = 0; i < listRequireDisplay.Count; i++)
            if (i < missionRequires.Length) listRequireDisplay[i].SetInfo(missionRequires[i]);
            else listRequireDisplay[i].SetActive(false);
    }

    /// <summary>Counts up to a score, at most to the level's target.</summary>
    public void UpdateScoreCount(int score)
    {
        // Totals may arrive out of order. A late, lower one must not reduce the score shown.
        actualScore = Math.Max(actualScore, score);
        var next = Math.Min(actualScore, levelData?.scoreRemaining ?? 0);
        Tweens.Kill(scoreCountText);
        Tweening.Count(displayedScore, next, ScoreTime, ShowScore, scoreCountText).Ease(Ease.Linear).Id(this);
    }

    void ShowScore(int score)
    {
        displayedScore = score;
        scoreCountText.Text = FormatScore(score, levelData?.scoreRemaining ?? 0);
    }

    public static string FormatScore(int score, int target) =>
        string.Create(CultureInfo.InvariantCulture, $"{Math.Min(score, target)}/{target}");
}
