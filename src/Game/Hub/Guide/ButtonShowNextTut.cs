/// <summary>Lets a button ask the home tab for the next hint. Nothing in the game uses this.</summary>
public sealed class ButtonShowNextTut : Component
{
    protected override void OnCreate() => Get<Button>().Clicked += static () => PimbrelMain.HomeUI.Instance?.HandleTutorial();
}
