namespace PimbrelJump;

public partial class PimbrelCarpet
{
    const int WaveLength = 7, MaxPoints = 5;
    const float WaveStep = 0.05f;

    /// <summary>Scheduled steps of the wave that this slice started.</summary>
    public List<Tween> listPerfectAnim = [];

    /// <summary>Runs a wave of light down the newest slices of the perfect streak.</summary>
    public void CallListCarpetPerfect()
    {
        StopCarpetAnimation();
        var streak = Game.listCarpetPerfect;
        for (var step = 1; step <= Math.Min(WaveLength, streak.Count); step++)
        {
            var slice = streak[^step];
            if (!slice.islife) listPerfectAnim.Add(Tweening.Call(step * WaveStep, slice.Shine, slice).Unscaled());
        }
    }

    public void StopCarpetAnimation()
    {
        foreach (var tween in listPerfectAnim) tween.Kill();
        listPerfectAnim.Clear();
    }

    void Shine()
    {
        if (islife) return;
        fxPerfectStreak.Play();
        skeletonAnimation.Play("anim_main");
    }

    void JoinStreak()
    {
        Game.listCarpetPerfect.Add(this);
        Game.carpetPerfectCount++;
    }

    /// <summary>
    /// Returns the points of a perfect landing: 1 for the first, then 2 twice, 3 three times, 4 four times, and 5 from then on.
    /// </summary>
    static int GetPerfectPoints()
    {
        if (Game.carpetPerfectCount == 0) return 1;
        if (Game.isJustBoost)
        {
            // The slices of a flight that a rocket slice started join the streak, but don't raise the points.
            Game.carpetPerfectCount -= GameManager.FlightSlices;
            Game.isJustBoost = false;
        }
        var points = 1;
        while (points < MaxPoints && Game.carpetPerfectCount >= points * (points + 1) / 2) points++;
        return points;
    }
}
