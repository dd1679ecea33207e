/// <summary>Lets a button ask the home tab for the next hint.</summary>
public sealed class ButtonShowNextTut : Component
{
    protected override void OnCreate() => Get<Button>()!.Clicked += static () => PimbrelMain.HomeUI.Instance?.HandleTutorial();
}
