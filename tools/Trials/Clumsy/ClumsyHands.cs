/// <summary>Taps random buttons in reach: sometimes twice, two at once, or followed by the back key.</summary>
sealed class ClumsyHands(Trial trial, HeadlessHost host)
{
    const int Remembered = 12, Patience = 60;

    static readonly string[] waysHome = ["Home", "Claim", "NoThanks"];
    static readonly float[] pauses = [0.02f, 0.3f, 1];

    int tapsInGame;

    /// <summary>The latest actions, oldest first.</summary>
    public Queue<string> Last { get; } = [];

    Random Chance => trial.Chance;

    public void DoAnything()
    {
        tapsInGame = HubPlayer.IsInGame ? tapsInGame + 1 : 0;
        var inReach = Scenes.FindAll<Button>().Where(IsInReach).ToArray();
        if (tapsInGame > Patience && Array.Find(inReach, static b => waysHome.Contains(b.Owner.Name)) is { } home) inReach = [home];
        var whim = Chance.Next(20);
        if (whim < 2) Press(Key.Escape);
        else if (whim == 2) Press(Key.Enter);
        else if (inReach.Length == 0 || HubPlayer.IsInGame && whim < 8) host.Tap(new Vector2(Chance.Next(-400, 400), Chance.Next(-700, 500)));
        else if (whim == 8) TapBoth(Any(inReach), Any(inReach));
        else
        {
            var place = PlaceOf(Note(Any(inReach)));
            host.Tap(place);
            if (whim < 12) host.Tap(place);
            if (whim == 12) Press(Key.Escape);
        }
        host.Run(pauses[Chance.Next(pauses.Length)]);
    }

    Button Any(Button[] buttons) => buttons[Chance.Next(buttons.Length)];

    void TapBoth(Button one, Button other)
    {
        var places = (PlaceOf(Note(one)), PlaceOf(Note(other)));
        host.Hold(places.Item1, finger: 0);
        host.Hold(places.Item2, finger: 1);
        host.Lift(0);
        host.Lift(1);
    }

    void Press(Key key)
    {
        Note(key.ToString());
        host.Press(key);
    }

    Button Note(Button button)
    {
        Note(button.Owner.Path);
        return button;
    }

    void Note(string deed)
    {
        Last.Enqueue(deed);
        if (Last.Count > Remembered) Last.Dequeue();
    }

    static Vector2 PlaceOf(Button button) => button.Owner.ToWorld(button.Owner.Rect!.Local.Centre);

    static bool IsInReach(Button button) =>
        button is { IsLive: true, Interactable: true, Owner.Rect: not null } && Pointers.ObjectAt(Canvas.ToScreen(PlaceOf(button)))?.IsWithin(button.Owner) == true;
}
