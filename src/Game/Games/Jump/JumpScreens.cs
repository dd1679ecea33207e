namespace PimbrelJump;

/// <summary>What lies over the jump game: its start screen, buttons, popups and warning arrows.</summary>
public static class JumpScreens
{
    /// <summary>Adds all screens below the game's root. The run controller and the canvas manager must stand there already; their references are set here.</summary>
    public static void Add(SceneObject game) { }
}
