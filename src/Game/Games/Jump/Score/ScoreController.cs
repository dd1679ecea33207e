namespace PimbrelJump;

/// <summary>The score of a run and what hangs on it: the floating gift, the best-score line, milestones and the chapter's goal.</summary>
public sealed partial class ScoreController : Component
{
    public static ScoreController? Instance { get; private set; }

    public int score;
    public Label text = null!;
    public GiftManager gift = null!;
    public NewBestScore bestNewScore = null!;

    /// <summary>The badge of an armed shield.</summary>
    public SceneObject shield = null!;
    public UINewItem uINewItem = null!;
    public bool isGift;

    /// <summary>Points of the next landing.</summary>
    public int currentPointToAdd = 1;

    /// <summary>Hammers gathered in this run.</summary>
    public int countBonusHander;
}
