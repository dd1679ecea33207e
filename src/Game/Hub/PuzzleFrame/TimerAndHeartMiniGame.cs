using System.Globalization;

/// <summary>The time left in a level, and the hearts left for retries.</summary>
public sealed class TimerAndHeartMiniGame : Component
{
    /// <summary>The bar keeps its first colour while more than two thirds of the time is left.</summary>
    const float ColorSpeed = 1.5f;

    public required Slider slider_Fill;
    public required Image img_ChangleColor;
    public required Label txt_Timer;

    /// <summary>Creates a heart below a parent.</summary>
    public required Func<SceneObject, HeartUI> HeartPrefab;
    public required SceneObject transSpawnHeart;
    public List<HeartUI> HeartList = [];

    /// <summary>Hearts that are not spent yet.</summary>
    public int countHeartList;
    public float TimeMax;
    public Color startColor = Color.Hex("#6BE778"), endColor = Color.Hex("#FF2300");

    int shownSeconds = -1;

    /// <summary>Sets up the timer and the hearts of a level; <paramref name="countPlayAgain"/> is how many hearts are left.</summary>
    public void SetUp(float timer, int heart, int countPlayAgain)
    {
        Owner.ActiveSelf = timer > 0;
        foreach (var previous in HeartList) previous.Owner.Destroy();
        HeartList.Clear();
        TimeMax = timer;
        for (var i = 0; i < heart; i++) HeartList.Add(HeartPrefab(transSpawnHeart));
        countHeartList = heart;
        for (var spent = heart - countPlayAgain; spent > 0; spent--) UpdateHeart();
    }

    public void UpdateTextTimer(float timerCurrent)
    {
        var ratio = timerCurrent / TimeMax;
        slider_Fill.Value = ratio;
        img_ChangleColor.Tint = Color.Lerp(endColor, startColor, Math.Clamp(ratio * ColorSpeed, 0, 1));
        var seconds = Math.Max((int)timerCurrent, 0);
        if (seconds == shownSeconds) return;
        shownSeconds = seconds;
        txt_Timer.Text = string.Create(CultureInfo.InvariantCulture, $"{seconds / 60:00}:{seconds % 60:00}");
    }

    /// <summary>Spends one heart, from the end of the row.</summary>
    public void UpdateHeart()
    {
        countHeartList--;
        if (countHeartList >= 0 && countHeartList < HeartList.Count) HeartList[countHeartList].UpdateHeart();
    }
}
