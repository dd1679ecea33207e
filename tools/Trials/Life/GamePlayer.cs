using Fazzle;
using Fishing;
using Climb = PimbrelJump.GameManager;
using Sea = Fishing.GameManager;

/// <summary>Plays whatever game is open for a few tries, as its own scripted player does, and goes home.</summary>
sealed class GamePlayer(Trial trial, Finger finger, Diary diary)
{
    const int Runs = 3, Rounds = 2, FruitLevels = 2, PuzzleWins = 3, TicketsKept = 3;
    const float Frame = 1 / 60f, LongestVisit = 12;

    readonly HeadlessHost host = finger.Host;

    public void Play()
    {
        var begin = diary.MinutesOfSitting;
        var game = GameTable.Rows.First(static row => row.Template.EndsWith('/' + PimbrelMain.HomeUI.Instance!.currentGameObject!.Name)).game;
        host.Run(0.5f);
        if (game == EGameGet.Game_Jump) PlayClimbs(begin + LongestVisit);
        else if (game == EGameGet.Game_Fishing) PlayRounds(begin + LongestVisit);
        else if (game == EGameGet.Game_Merge) new Journey(trial, host).Go(DataManager.Level + FruitLevels - 1);
        else PlayPuzzles(begin + LongestVisit);
        if (HubPlayer.IsInGame) File.WriteAllBytes("/tmp/one-stuck.png", host.Picture());
        if (HubPlayer.IsInGame) throw new InvalidOperationException($"there is no way out of {game}, before {PopupEntrance.Top?.Owner.Path}");
        diary.Today[game] = diary.Today.GetValueOrDefault(game) + diary.MinutesOfSitting - begin;
    }

    void PlayClimbs(float end)
    {
        var (hopper, runs) = (new Hopper(trial), 1);
        while (Climb.Instance.Exists() && diary.MinutesOfSitting < end)
        {
            var game = Climb.Instance;
            if (game.CanvasUIPopup.ActiveSelf)
            {
                host.Run(0.6f);
                if (game.RevivePopUp.IsActive && PimbrelJump.ScoreController.Instance!.score > game.bestBefore / 2 && PimbrelMain.Manager.Instance.GetTicket() > TicketsKept && finger.Tap("ReviveTicket")) continue;
                if (runs < Runs && finger.Tap("Again")) (hopper, runs) = (new Hopper(trial), runs + 1);
                else if (!finger.Tap("GameOver/Window/Claim") && !finger.Tap("NoThanks") && PopupEntrance.Top != null) finger.CloseTop();
            }
            else if (game.startBtn.Owner.IsActive)
            {
                if (!finger.Tap("PlayChallenge")) finger.Tap("StartButton");
            }
            else if (Time.Scale == 0) finger.CloseTop();
            else if (!game.hasTutorial || !finger.Tap("JumpButton"))
            {
                hopper.Watch(Frame);
                host.Step();
            }
        }
    }

    void PlayRounds(float end)
    {
        var rounds = 0;
        while (Sea.Instance.Exists() && diary.MinutesOfSitting < end)
        {
            if (!finger.Tap("Tutorial/Window/Go")) host.Tap(Vector2.Zero);
            if (Sea.Instance!.gameState != GameState.Fishing) continue;
            var angler = new Angler(trial, host);
            while (Sea.Instance.gameState == GameState.Fishing) angler.Step();
            var swordsman = new Swordsman(trial, host);
            var result = Sea.Instance.uiController.uiSlash.uiEnd;
            while (!result.Owner.IsActive && diary.MinutesOfSitting < end)
                if (PopupEntrance.Top != null) finger.CloseTop();
                else swordsman.Step();
            host.Lift();
            host.Run(2.5f);
            finger.Tap(++rounds < Rounds ? "RoundEnd/Window/Again" : "RoundEnd/Window/Claim");
            host.Run(2);
        }
    }

    void PlayPuzzles(float end)
    {
        for (var (wins, losses) = (0, 0); HubPlayer.IsInGame && diary.MinutesOfSitting < end;)
        {
            var attempt = new PuzzleTry(trial, host);
            PuzzleTrials.PlayAny(attempt);
            attempt.WaitForEnd();
            if (attempt.IsWon) wins++;
            host.Run(3);
            if (finger.Tap(wins < PuzzleWins ? "Won/Window/Next" : "Won/Window/Home")) continue;
            if (finger.Tap(losses == 0 ? "GameOver/Window/Again" : "GameOver/Window/Home")) losses++;
        }
    }
}
