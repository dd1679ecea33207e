namespace PimbrelJump;

/// <summary>
/// Controls the jump game from its start screen until the player goes home: the state of the run and the pace of the slices.
/// </summary>
public sealed partial class GameManager : SceneSingleton<GameManager>
{
    /// <summary>Layer of the hero, by which prizes and obstacles recognise it.</summary>
    public const int PimbrelMain_LayerIndex = 9;

    public required global::PimbrelMain.MiniGame2 minigame;
    public required LevelConfigCarpet _levelConfigCarpet;
    public required SetUpMatStealth setUpMatStealth;
    public required MoveCloud _moveCloud;

    /// <summary>Glints that rise behind the tower during a long streak.</summary>
    public required Particles backGroundPerfect;

    /// <summary>The plate on which the hero starts.</summary>
    public required SceneObject floorCarpet;
    public required RigRenderer skeletonAnimationCarpetStart;
    public required RigRenderer PimbrelSkin;
    public required Vector2 pimbrelInitPosition, leftPosInitPosition, rightPosInitPosition;
    public required CountDown countDown;

    /// <summary>The score during the run.</summary>
    public required SceneObject UIscoreInGame;

    /// <summary>The goal of the chapter during the run.</summary>
    public required SceneObject targetHolder;
    public required Image targetItem;
    public required Label targetScore;

    /// <summary>Tells the player to hop, while a slice waits.</summary>
    public required SceneObject hopHint;
    public required UIStartGame startBtn;
    public required Label HighScore;
    public required SceneObject _crown;
    public required Canvas canvasTicket;

    /// <summary>The layer of the revive and end-of-run popups.</summary>
    public required SceneObject CanvasUIPopup;
    public required SceneObject RevivePopUp, gameOverPopUp, popupSkinGame;
    public required HeartAdsFill _heartAdsFill;
    public required PanelGameOver panelGameOverBonus;
    public required RewardSkin popupSkinRewardTime;

    public float percentNormal = 0.7f;

    /// <summary>Whether slices are being spawned.</summary>
    public bool IsStart;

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

    /// <summary>The slices of the perfect streak, oldest first.</summary>
    public List<PimbrelCarpet> listCarpetPerfect = [];

    /// <summary>Length of the perfect streak, by which the points of a landing grow.</summary>
    public int carpetPerfectCount;

    public Action? _tutorialCall, _RemoveTut;
    public bool checkOneTutorial = true;

    /// <summary>Score from which a run counts towards the next challenge.</summary>
    public int scoreIncrease = 50;
    public bool hasRevive;

    /// <summary>The best score when the run began.</summary>
    public int bestBefore;

    /// <summary>Whether the new best score of this run was celebrated.</summary>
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
