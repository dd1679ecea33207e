namespace Simulator;

/// <summary>The phone's game services: sign-in and leaderboards.</summary>
sealed class GameServices : SimulatedObject
{
    public GameServices()
    {
        On("login", () => { });
        On("submitScore", (int _, string _) => { });
        On("showLeaderBoard", () => { });
    }
}
