using PimbrelMain;

/// <summary>Makes the carousel's centre item tappable, and prevents a second launch until the player is back.</summary>
public sealed class SelectionMiniGame : Component
{
    /// <summary>False from the launch of a game until the player is back.</summary>
    public bool checkClickOne = true;
    public Button? currentBtn;

    public HomeUI home => HomeUI.Instance!;

    protected override void OnTriggerBegin(Contact contact)
    {
        var item = contact.OtherObject;
        if (item.GetOrNull<IdMiniGame>() is not { } game)
        {
            Log.Info("false");
            return;
        }
        if (currentBtn.Exists())
        {
            if (currentBtn.Get<IdMiniGame>()._idMinigame == game._idMinigame) return;
            currentBtn.Clicked = null;
        }
        currentBtn = item.GetOrNull<Button>();
        currentBtn?.Clicked += () => home.OnClickPlayGame(game._idMinigame, isLoading: true);
    }
}
