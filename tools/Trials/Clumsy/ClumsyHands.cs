/// <summary>Taps random buttons in reach: sometimes twice, two at once, or followed by the back key.</summary>
sealed class ClumsyHands(Trial trial, HeadlessHost host)
{
    const int MaxRecentActions = 12, TapsBeforeLeaving = 60;

    static readonly string[] exits = ["Home", "Claim", "NoThanks"];
    static readonly float[] pauses = [0.02f, 0.3f, 1];

    int tapsInGame;

    /// <summary>The latest actions, oldest first.</summary>
    public Queue<string> RecentActions { get; } = [];

    Random Random => trial.Random;

    public void DoRandomAction()
    {
        tapsInGame = HubPlayer.IsInGame ? tapsInGame + 1 : 0;
        var inReach = Scenes.FindAll<Button>().Where(IsInReach).ToArray();
        if (tapsInGame > TapsBeforeLeaving && Array.Find(inReach, static b => exits.Contains(b.Owner.Name)) is { } exit)
            inReach = [exit];
        var roll = Random.Next(20);
        if (roll < 2)
        {
            Press(Key.Escape);
        }
        else if (roll == 2)
        {
            Press(Key.Enter);
        }
        else if (inReach.Length == 0 || (HubPlayer.IsInGame && roll < 8))
        {
            host.Tap(new Vector2(Random.Next(-400, 400), Random.Next(-700, 500)));
        }
        else if (roll == 8)
        {
            TapBoth(PickRandom(inReach), PickRandom(inReach));
        }
        else
        {
            var button = PickRandom(inReach);
            Record(button.Owner.Path);
            var position = CenterOf(button);
            host.Tap(position);
            if (roll < 12) host.Tap(position);
            if (roll == 12) Press(Key.Escape);
        }
        host.Run(pauses[Random.Next(pauses.Length)]);
    }

    Button PickRandom(Button[] buttons) => buttons[Random.Next(buttons.Length)];

    void TapBoth(Button first, Button second)
    {
        Record(first.Owner.Path);
        Record(second.Owner.Path);
        var firstPosition = CenterOf(first);
        var secondPosition = CenterOf(second);
        host.Hold(firstPosition, finger: 0);
        host.Hold(secondPosition, finger: 1);
        host.Lift(0);
        host.Lift(1);
    }

    void Press(Key key)
    {
        Record(key.ToString());
        host.Press(key);
    }

    void Record(string action)
    {
        RecentActions.Enqueue(action);
        if (RecentActions.Count > MaxRecentActions) RecentActions.Dequeue();
    }

    static Vector2 CenterOf(Button button) => button.Owner.ToWorld(button.Owner.Rect.Local.Center);

    static bool IsInReach(Button button) =>
        button is { IsLive: true, Interactable: true, Owner.RectOrNull: not null }
            && Pointers.ObjectAt(Canvas.ToScreen(CenterOf(button)))?.IsWithin(button.Owner) == true;
}
