using System.Globalization;

namespace PimbrelJump;

/// <summary>Offers a challenge and its prize before a run; the first offer of each challenge plays a demonstration.</summary>
public sealed class UIpopupChallenge : Component
{
    const float MoonGravity = 0.4f, MoonJumpHeight = 0.4f;
    const string SeenKey = "ArrCheck";

    public required Button playChallenge, exitChallenge;
    public required Label demoText, titleText;
    public required Label hammerCount, ticketCount;
    public required SceneObject hammer, ticket;
    public required Image backGround, thumbnailMap;
    public required ChallengeDemo _videoPlayer;

    /// <summary>For each of the two offered challenges: 1 until its demonstration has been shown.</summary>
    public readonly int[] arrCheck = [1, 1];

    static GameManager Game => GameManager.Instance!;

    /// <summary>Fills and shows the offer.</summary>
    public void Initial()
    {
        LoadArray();
        SetOnEnable();
        ShowPrize(hammer, hammerCount, Game.hammerRewardCountChallenge);
        ShowPrize(ticket, ticketCount, Game.ticketRewardCountChallenge);
        SaveArray();
        playChallenge.Clicked = ClickPlayChallenge;
        exitChallenge.Clicked = ExitChallenge;
        Owner.ActiveSelf = true;
    }

    public void ClickPlayChallenge()
    {
        Game.mapChallenge = true;
        switch (Game.currentChallengeMap)
        {
            case ChallengeMap.Stealth:
                Game.SetMapSteath();
                SpawnFactory.Instance!.fadeUpper = true;
                break;
            case ChallengeMap.Moon:
                Game.SetMoon();
                PimbrelMain.Instance!.SetHop(MoonJumpHeight, MoonGravity);
                break;
            case ChallengeMap.Stone:
                SpawnCarpet.Instance!.ControllerStone.Init();
                Game.SetMapStone();
                break;
            case ChallengeMap.Home:
                Game.SetHome();
                break;
        }
        Game.SetUpUIStatGame();
        SetGitfChallenge();
        Owner.ActiveSelf = false;
    }

    public void ExitChallenge()
    {
        Game.mapChallenge = false;
        CanvasManager.instance!.SetUpMapDefault();
        Owner.ActiveSelf = false;
    }

    /// <summary>Puts the finish tape above the last slice.</summary>
    public void SetGitfChallenge()
    {
        var tape = ScoreController.Instance!.bestNewScore;
        tape.Show();
        tape.SetPositonChallenge();
    }

    static void ShowPrize(SceneObject icon, Label number, int amount)
    {
        icon.ActiveSelf = amount != 0;
        number.Text = "x" + amount.ToString(CultureInfo.InvariantCulture);
    }

    public void LoadArray()
    {
        var stored = Prefs.GetString(SeenKey);
        if (stored == "")
        {
            SaveArray();
            return;
        }
        var parts = stored.Split(',');
        for (var i = 0; i < arrCheck.Length; i++)
        {
            var part = parts.ElementAtOrDefault(i);
            if (!int.TryParse(part, NumberStyles.Integer, CultureInfo.InvariantCulture, out arrCheck[i])) arrCheck[i] = 1;
        }
    }

    public void SaveArray()
    {
        Prefs.SetString(SeenKey, string.Join(',', arrCheck));
        Prefs.Save();
    }

    public void SetOnEnable()
    {
        var map = Game.currentChallengeMap;
        var style = ChallengeStyle.Of(map);
        handleVisual("challenge_text", Assets.Sprite("art/ui/" + style.Frame), Assets.Sprite("art/jump/background-" + style.Map),
            style.OutlineColor);
        titleText.SetTextByKey(style.TitleKey);
        if (style.Demo == null) return;
        if (arrCheck[(int)map] >= 1) _videoPlayer.Play(style.Demo);
        else _videoPlayer.ShowFirstFrame(style.Demo);
        arrCheck[(int)map] = 0;
    }

    public void handleVisual(string description, Sprite background, Sprite thumbnail, Color color)
    {
        demoText.SetTextByKey(description);
        backGround.Sprite = background;
        thumbnailMap.Sprite = thumbnail;
        titleText.Style = titleText.Style with { OutlineColor = color };
    }
}
