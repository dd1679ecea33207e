#if DEBUG
/// <summary>Cheats for developers, in debug builds only.</summary>
public sealed class CheatPanel : Component
{
    public void AddGold() => DataManager.Instance!.AddCoin(10000, "", 0);
    public void AddTicket() => DataManager.Instance!.AddTicket(100, "", 0);
    public void AddHammer() => DataManager.Instance!.AddHammer(100, "", 0);
    public void Close() => Owner.ActiveSelf = false;

    /// <summary>Adds a column of buttons at the left edge.</summary>
    public static void Build(SceneObject layer)
    {
        var panel = layer.Ui("Cheats", 120, 0, 220, 420, anchor: new Vector2(0, 0.5f)).Column(10);
        var cheats = panel.Add<CheatPanel>();
        AddButton("+Gold", cheats.AddGold);
        AddButton("+Ticket", cheats.AddTicket);
        AddButton("+Hammer", cheats.AddHammer);
        AddButton("Close", cheats.Close);

        void AddButton(string name, Action action) =>
            panel.Ui(name, width: 210, height: 90).Picture("art/ui/button-fog").Caption(name, 34).OnTap(action);
    }
}
#endif
