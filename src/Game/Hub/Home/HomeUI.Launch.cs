using duzero.sdk;

namespace PimbrelMain;

using Pimbrel;

// From the home tab into a game and back.
public sealed partial class HomeUI
{
    public const int JumpGame = 1;

    /// <summary>The game whose object is kept between visits, by number and by the id of its root.</summary>
    const int HeldGame = 4;

    public SelectionMiniGame selectionGame = null!;

    /// <summary>The game being played, or the last one.</summary>
    public SceneObject? currentGameObject;

    /// <summary>The held game.</summary>
    public SceneObject? saveGameObject;
    public bool checkGame => saveGameObject.Exists();

    static int currentIndex;

    static HomeUI() => Statics.OnReset(static () => currentIndex = 0);

    /// <summary>The game chosen last.</summary>
    public static int CurrentIndex { get => currentIndex; set => currentIndex = value; }

    /// <summary>Starts a game behind the loading overlay or at once; one a visit.</summary>
    public void OnClickPlayGame(int index, bool isLoading)
    {
        Click();
        if (selectionGame.checkClickOne)
        {
            selectionGame.checkClickOne = false;
            currentIndex = index;
            if (isLoading) uIManager.loading.showLoading(true, 2, 2);
            else PlayGame();
        }
        HubAds.PreloadGiftsOfGames();
    }

    /// <summary>Creates the chosen game; the loading overlay runs it when its bar is full.</summary>
    public void PlayGame()
    {
        MinigamesUI.startTime = Time.LocalNow.DateTime;
        var name = currentIndex == JumpGame ? "play_miniGame_Jump" : $"play_miniGame{currentIndex + 1}";
        FIRhelper.logEvent(name);
        Log.Info(name);
        if (!StartGame(currentIndex))
        {
            selectionGame.checkClickOne = true;
            return;
        }
        DataBuildManager.Instance!.Is = true;
        GameManager.Instance!.onCanvas.ActiveSelf = false;
        HubAds.PreloadEndScreens();
        AdsHelperWrapper.ShowBanner("bn_default", 0);
    }

    /// <summary>Lets a game take the hub's place; false leaves everything as it was when there is no such game.</summary>
    public bool StartGame(int index)
    {
        if (!LoadingResources.Instance.keyValuePairs.TryGetValue(index, out var template))
        {
            Log.Info("No key");
            return false;
        }
        SoundManager.Instance.StopMusic();
        chapter.ActiveSelf = false;
        if (index == HeldGame && saveGameObject.Exists()) saveGameObject.ActiveSelf = true;
        else
        {
            var game = Templates.Create(template);
            if (index == HeldGame) saveGameObject = game;
            currentGameObject = game;
        }
        if (index == HeldGame) currentGameObject = saveGameObject;
        // A game with an eye of its own would else be seen through both.
        GameManager.Instance!.mainCamera.IsOn = currentGameObject?.GetBelow<Camera>() == null;
        Owner.ActiveSelf = false;
        return true;
    }

    /// <summary>Takes the player back from a game to this tab.</summary>
    public void BackHome()
    {
        uIManager.checkCam = false;
        selectionGame.checkClickOne = true;
        LeaveGame();
        Owner.ActiveSelf = uIManager.bottomBtn.ActiveSelf = true;
        chapter.ActiveSelf = true;
        uIManager.CheckNewDayShowPopup();
        listenHear.ChangeValue();
        OnObjectDestroyed?.Invoke();
        HandleTutorial();
        HandleAchievementNotify();
        uIManager.ShowMinigameInGame(true);
        uIManager.minigameUI.OpenPopupMiniGame();
    }

    /// <summary>Writes the boosters of a game that ended back to their file.</summary>
    public void switchTypeMiniGame(BaseID? obj)
    {
        if (obj is MiniGame1 or MiniGame2 or MiniGame3) obj.UserItemInMiniGame();
    }

    /// <summary>Ends the game's object, or hides the one that is held.</summary>
    public void LeaveGame()
    {
        if (uIManager.uIMinigameManager.OrNull() is { } frame) frame.Owner.ActiveSelf = false;
        if (!currentGameObject.Exists()) return;
        switchTypeMiniGame(currentGameObject.GetBelow<BaseID>(withInactive: true));
        if (currentGameObject == saveGameObject) currentGameObject.ActiveSelf = false;
        else currentGameObject.Destroy();
    }
}
