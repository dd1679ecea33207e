namespace PimbrelJump;

/// <summary>
/// Controls the jump game from its start screen until the player goes home: the state of the run and the pace of the slices.
/// </summary>
public sealed partial class GameManager : SceneSingleton<GameManager>
{
    // Set by the template.
    public RigRenderer PimbrelSkin = null!;
    public MoveCloud _moveCloud = null!;
    public required global::PimbrelMain.MiniGame2 minigame;
    public CountDown countDown = null!;
    public SceneObject floorCarpet = null!;
    public RigRenderer skeletonAnimationCarpetStart = null!;
    public LevelConfigCarpet _levelConfigCarpet = null!;
    public SetUpMatStealth setUpMatStealth = null!;
    public Vector2 pimbrelInitPosition, leftPosInitPosition, rightPosInitPosition;
    public Particles backGroundPerfect = null!;
    public float percentNormal = 0.7f;

    /// <summary>The score during the run.</summary>
    public SceneObject UIscoreInGame = null!;

    /// <summary>The goal of the chapter during the run.</summary>
    public SceneObject targetHolder = null!;
    public Image targetItem = null!;
    public Label targetScore = null!;

    // Set with the screens.
    public UIStartGame startBtn = null!;
    public Label HighScore = null!;
    public SceneObject _crown = null!;

    /// <summary>The layer of the revive and end-of-run popups.</summary>
    public SceneObject CanvasUIPopup = null!;
    public SceneObject RevivePopUp = null!, gameOverPopUp = null!, popupSkinGame = null!;
    public HeartAdsFill _heartAdsFill = null!;
    public PanelGameOver panelGameOverBonus = null!;
    public RewardSkin popupSkinRewardTime = null!;
    public Canvas canvasTicket = null!;

    /// <summary>Whether slices are being spawned.</summary>
    public bool IsStart;
    public int PimbrelMain_LayerIndex = 9;

    /// <summary>Degrees off a slice's centre up to which a landing is perfect.</summary>
    public float perfectJumpThreshHole = 3;

    /// <summary>Degrees off a slice's centre from which a landing nearly fails.</summary>
    public float besideThreshHole = 20;

    /// <summary>Degrees off a slice's centre above which a landing kills.</summary>
    public float angleCollisonEnterThreshHole = 35;

    /// <summary>Whether a rocket flight is under way.</summary>
    public bool isBoost;

    /// <summary>Whether a shield is active.</summary>
    public bool isShield;

    /// <summary>Whether a slice with a skin is on its way.</summary>
    public bool isSkin;

    /// <summary>Time unit of a rocket flight, in seconds; take-off and climb last several such units.</summary>
    public float jumpTime = 0.3f;
    public bool gameOver;

    /// <summary>Whether a rocket slice started the last flight, whose slices the next perfect landing subtracts from the streak.</summary>
    public bool isJustBoost;

    /// <summary>The slice on which the hero stands.</summary>
    public SceneObject? oldCarpet;

    /// <summary>Sorting order of the next slice, so that newer slices are drawn above older ones.</summary>
    public int initSortingLayer;

    /// <summary>The slices of the perfect streak, oldest first, and its length.</summary>
    public List<PimbrelCarpet> listCarpetPerfect = [];
    public int carpetPerfectCount;

    public Action? _tutorialCall, _RemoveTut;
    public bool checkOneTutorial = true;

    /// <summary>Score from which a run counts towards the next challenge.</summary>
    public int scoreIncrease = 50;
    public bool hasRevive;

    /// <summary>The best score when the run began, and whether beating it was celebrated.</summary>
    public int bestBefore;
    public bool hasCelebrated;

    /// <summary>Whether a rocket is due, until the hero lands on it.</summary>
    public bool hasRocket;

    /// <summary>Whether a shield is due, until the hero lands on it.</summary>
    public bool hasShield;

    /// <summary>Whether a skin is due, until a slice carries it.</summary>
    public bool hasSkin;

    public Map currentMap = Map.Earth;

    /// <summary>Name of the costume found in this run.</summary>
    public string _nameSkinPimbre = "";
    public bool _CheckHaveSkin;

    /// <summary>Whether the player chose another run, which starts after the offer of a found costume.</summary>
    public bool isReplayPending;

    public static new event Action? OnPause;
    public static event Action? OnResume;

    /// <summary>Whether the tutorial is active: from the first visit until the player has completed it, or the hero has died.</summary>
    public bool hasTutorial
    {
        get => Prefs.GetBool(PrefKeys.JumpTutorial);
        set => Prefs.SetBool(PrefKeys.JumpTutorial, value);
    }
}
