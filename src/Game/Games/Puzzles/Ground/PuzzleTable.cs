namespace Fazzle;

/// <summary>The puzzles of the games tab: which games each collection plays in turn.</summary>
public static class PuzzleTable
{
    static readonly PuzzleGame matchingGame = PuzzleGame.Of<MatchingGameLevel>(1, "matching-game", MatchingGameLayout.Build);
    static readonly PuzzleGame matchingThree = PuzzleGame.Of<MatchingThreeLevel>(2, "matching-three", MatchingThreeLayout.Build);
    static readonly PuzzleGame matchingWay = PuzzleGame.Of<MatchingWayLevel>(3, "matching-way", MatchingWayLayout.Build);
    static readonly PuzzleGame wireMatching = PuzzleGame.Of<WireMatchingLevel>(4, "wire-matching", WireMatchingLayout.Build);
    static readonly PuzzleGame antSmash = PuzzleGame.Of<AntSmashLevel>(5, "ant-smash", AntSmashLayout.Build);
    static readonly PuzzleGame shotApple = PuzzleGame.Of<ShotAppleLevel>(6, "shot-apple", ShotAppleLayout.Build);
    static readonly PuzzleGame ballGame = PuzzleGame.Of<BallGameLevel>(7, "ball-game", BallGameLayout.Build);
    static readonly PuzzleGame ballonDart = PuzzleGame.Of<BallonDartLevel>(8, "ballon-dart", BallonDartLayout.Build);
    static readonly PuzzleGame basketballAndRope =
        PuzzleGame.Of<BasketballAndRopeLevel>(9, "basketball-and-rope", BasketballAndRopeLayout.Build);
    static readonly PuzzleGame basketBallNormal =
        PuzzleGame.Of<BasketBallNormalLevel>(10, "basket-ball-normal", BasketBallNormalLayout.Build);
    static readonly PuzzleGame carGame = PuzzleGame.Of<CarGameLevel>(11, "car-game", CarGameLayout.BuildRound);
    static readonly PuzzleGame carGame8 = PuzzleGame.Of<CarGameLevel>(12, "car-game8", CarGameLayout.BuildWinding);
    static readonly PuzzleGame catchingObject = PuzzleGame.Of<CatchingObjectLevel>(13, "catching-object", CatchingObjectLayout.Build);
    static readonly PuzzleGame collectSeeds = PuzzleGame.Of<CollectSeedsLevel>(14, "collect-seeds", CollectSeedsLayout.Build);
    static readonly PuzzleGame nailGame = PuzzleGame.Of<NailGameLevel>(15, "nail-game", NailGameLayout.Build);
    static readonly PuzzleGame cowLifting = PuzzleGame.Of<CowLiftingLevel>(16, "cow-lifting", CowLiftingLayout.Build);
    static readonly PuzzleGame sliceBall = PuzzleGame.Of<SliceBallLevel>(17, "slice-ball", SliceBallLayout.Build);
    static readonly PuzzleGame circlePoints = PuzzleGame.Of<CirclePointsLevel>(18, "circle-points", CirclePointsLayout.Build);
    static readonly PuzzleGame drawAll = PuzzleGame.Of<DrawAllLevel>(19, "draw-all", DrawAllLayout.Build);
    static readonly PuzzleGame sliceCount = PuzzleGame.Of<SliceCountLevel>(20, "slice-count", SliceCountLayout.Build);
    static readonly PuzzleGame sliceWay = PuzzleGame.Of<SliceWayLevel>(21, "slice-way", SliceWayLayout.Build);
    static readonly PuzzleGame knifeHit = PuzzleGame.Of<KnifesHit.KnifeHitLevel>(22, "knife-hit", KnifesHit.KnifeHitLayout.Build);
    static readonly PuzzleGame flappyBird = PuzzleGame.Of<FlappyBirdLevel>(23, "flappy-bird", FlappyBirdLayout.Build);
    static readonly PuzzleGame chickenVoice1 = PuzzleGame.Of<ChickenVoice1Level>(24, "chicken-voice1", ChickenVoice1Layout.Build);
    static readonly PuzzleGame voiceLoudDetect = PuzzleGame.Of<VoiceLoudDetectLevel>(25, "voice-loud-detect", VoiceLoudDetectLayout.Build);

    /// <summary>The collections, by the number at the end of their template's path.</summary>
    static readonly Dictionary<int, PuzzleCollection> collections = new()
    {
        [4] = new("chickenLevel", null, chickenVoice1),
        [5] = new("DoReMeLevel", null, voiceLoudDetect),
        [6] = new("ManyCutsLevel", EMission.Game_999PlusCuts_ConsecutiveLevels, sliceCount),
        [7] = new("MatchLevel", EMission.Game_MatchChallenge_ConsecutiveLevels, matchingGame, matchingThree, matchingWay, wireMatching),
        [8] = new("LengthLevel", EMission.Game_LengthChallenge_ConsecutiveLevels, circlePoints, drawAll),
        [9] = new("FillBallsLevel", EMission.Game_FillBalls_ConsecutiveLevels, sliceBall, ballGame, basketBallNormal, basketballAndRope),
        [10] = new("CarRaceLevel", EMission.Game_CarRace_ConsecutiveLevels, carGame, carGame8),
        [11] = new("CutItLevel", EMission.Game_CutIt_ConsecutiveLevels, sliceWay, ballonDart, knifeHit, shotApple),
        [12] = new("CatchingLevel", EMission.Game_Catching_ConsecutiveLevels, catchingObject, antSmash, collectSeeds, cowLifting, nailGame),
        [13] = new("FlyingLevel", null, flappyBird),
    };

    internal static IEnumerable<int> Numbers => collections.Keys;
    internal static IEnumerable<PuzzleGame> Games => collections.Values.SelectMany(static collection => collection.Games);

    public static void Register()
    {
        foreach (var (number, collection) in collections)
        {
            collection.Register($"MiniGame/MiniGame{number}");
            foreach (var game in collection.Games) new PuzzleCollection(game.Name, null, game).RegisterScene(game.Name);
        }
    }
}
