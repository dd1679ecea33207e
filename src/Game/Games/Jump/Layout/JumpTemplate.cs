namespace PimbrelJump;

/// <summary>Builds the jump game.</summary>
public static class JumpTemplate
{
    public static void Register() => Templates.Register("MiniGame/MiniGame2", Build, ArtToPreload);

    /// <summary>
    /// Returns the art to preload: of the backgrounds only the first one shown, and of the slices only the player's own style.
    /// </summary>
    static IEnumerable<string> ArtToPreload()
    {
        var carpet = global::PimbrelMain.Manager.Instance.NameCarpet;
        var style = SliceStyle.SkinOf((Map)new global::PimbrelMain.MiniGame2().IndexCarpet(carpet));
        return Assets.FilesIn("art/jump")
            .Where(file => file.EndsWith(".svg", StringComparison.Ordinal) && !file.Contains("/background-") && IsInStyle(file))
            .Select(static file => Path.ChangeExtension(file, null))
            .Prepend(CameraFollowController.ChooseFirstMap(isKitchen: GameManager.NeedsTutorial));

        bool IsInStyle(string file) => !file.Contains(".skin-") || file.Contains($".{style}.");
    }

    static void Build(SceneObject root)
    {
        var minigame = root.Add<global::PimbrelMain.MiniGame2>();
        var run = new SceneObject("Run", root);
        var (clouds, streakSky) = JumpScenery.Add(root);
        var (plate, spawner) = JumpTower.Add(root);
        var hero = JumpHero.Add(root, plate);
        var (gift, bestScore) = JumpPrizes.Add(root);
        var hud = JumpHud.Build(root, gift, bestScore);
        var screens = JumpScreens.Build(root);

        run.Add(new GameManager
        {
            minigame = minigame,
            _levelConfigCarpet = run.Add<LevelConfigCarpet>(),
            setUpMatStealth = run.Add<SetUpMatStealth>(),
            _moveCloud = clouds,
            backGroundPerfect = streakSky,
            floorCarpet = plate.Owner,
            skeletonAnimationCarpetStart = plate.skeletonAnimation,
            PimbrelSkin = hero.skeletonAnimation,
            pimbrelInitPosition = hero.Owner.LocalPosition,
            leftPosInitPosition = spawner.spawnPosList[0].LocalPosition,
            rightPosInitPosition = spawner.spawnPosList[1].LocalPosition,
            countDown = hud.CountDown,
            UIscoreInGame = hud.Score,
            targetHolder = hud.Target,
            targetItem = hud.TargetPrize,
            targetScore = hud.TargetHeight,
            hopHint = screens.HopHint,
            startBtn = screens.Start,
            HighScore = screens.BestScore,
            _crown = screens.Crown,
            canvasTicket = screens.Balances,
            CanvasUIPopup = screens.EndOfRun,
            RevivePopUp = screens.Revive._gamePanel,
            _heartAdsFill = screens.Revive,
            gameOverPopUp = screens.GameOver.Owner,
            panelGameOverBonus = screens.GameOver,
            popupSkinGame = screens.SkinOffer.Owner.Parent!,
            popupSkinRewardTime = screens.SkinOffer,
        });
    }
}
