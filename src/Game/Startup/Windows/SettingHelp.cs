/// <summary>Stops the game's clock while its window is open. Nothing in the game uses this.</summary>
public sealed class SettingHelp : Component
{
    protected override void OnEnable() => Time.Scale = 0;
    protected override void OnDisable() => Time.Scale = 1;
}
