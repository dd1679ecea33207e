using System.Globalization;

namespace PimbrelJump;

/// <summary>Shows "Perfect!" and the points of a landing above the hero.</summary>
public sealed class PointPoolControllerTest : SceneSingleton<PointPoolControllerTest>
{
    /// <summary>The least points of a landing that start the visual effects of a streak.</summary>
    const int StreakPoints = 3;

    static readonly Vector2 perfectPosition = new(0, 96);
    static readonly Color perfectColor = Color.Bytes(255, 146, 0, 237);

    public required PopText textPerfect, textPoint;

    public void CreatePopup(Vector2 position, string s) => textPerfect.Show(s, perfectPosition, perfectColor);

    public void CreatePointPopup(Vector2 position, int addNum)
    {
        var number = addNum.ToString(CultureInfo.InvariantCulture);
        textPoint.Show(addNum < 1 ? number : "+" + number, Vector2.Zero, Color.White);
        if (addNum < StreakPoints || GameManager.Instance!.backGroundPerfect.IsPlaying) return;
        PimbrelMain.Instance!.PlayFxCombo();
        GameManager.Instance.PlayFXBackGround();
        CameraFollowController.Instance!.StatePerfeact();
    }
}
