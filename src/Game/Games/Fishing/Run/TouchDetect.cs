namespace Fishing;

/// <summary>The whole screen as one button: the first press begins the round, each later one shoots the hook.</summary>
public sealed class TouchDetect : Component, IPointerDown
{
    void IPointerDown.PointerDown(in PointerEvent e) => OnPointerDown(e);

    public void OnPointerDown(in PointerEvent e)
    {
        var game = GameManager.Instance!;
        if (game.gameState == GameState.Start) game.SwitchGameState(GameState.Fishing);
        else if (game.gameState == GameState.Fishing) HookController.Instance!.ShootingHook(Camera.Main!.ToWorld(e.Screen));
    }
}
