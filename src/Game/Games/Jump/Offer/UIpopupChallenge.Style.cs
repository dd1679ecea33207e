using System.Globalization;

namespace PimbrelJump;

public sealed partial class UIpopupChallenge
{
    const string SeenKey = "ArrCheck";

    public required Image backGround, thumbnailMap;
    internal ChallengeDemo _videoPlayer = null!;

    /// <summary>For each of the two offered challenges: 1 until its demonstration has been shown.</summary>
    public readonly int[] arrCheck = [1, 1];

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
            arrCheck[i] = i < parts.Length && int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out var value)
                ? value
                : 1;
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
