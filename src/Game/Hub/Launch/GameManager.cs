using duzero.sdk;

namespace Pimbrel;

/// <summary>Starts a game for a chapter task, and takes the player back from any game.</summary>
public sealed partial class GameManager : Singleton<GameManager>
{
    public Follow followChapter = new();
    public PimbrelMain.HomeUI homeUI = null!;
    public PimbrelMain.StotyUI stotyUI = null!;

    /// <summary>The hub's canvas, hidden while a game runs.</summary>
    public SceneObject onCanvas = null!;
    public Camera mainCamera = null!;

    /// <summary>Where the puzzle games put the camera.</summary>
    public Vector2 offset;

    /// <summary>Leaves the present game for the tab that it was started from.</summary>
    public void exit() { }

    /// <summary>Starts a game of the template table for a chapter task.</summary>
    public void playgame(int currentIndex) { }

    public void SetCamera() => mainCamera.Owner.LocalPosition = offset;
}
