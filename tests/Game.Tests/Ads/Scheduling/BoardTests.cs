using duzero.sdk;

public class BoardTests
{
    [Fact]
    public void Boards_go_round_between_free_and_used_and_follow_their_target()
    {
        using var host = new HeadlessHost();
        Simulator.Simulation.Install();
        Templates.Register("board", o => o.Add<BaseAdCanvasObject>());
        var service = new SceneObject("service").Add<GoogleHelper>(s => s.AdsPrefabs[AdCanvasSize.Size6x5] = "board");
        var target = new SceneObject("target");
        BaseAdCanvasObject? Take() => service.getAdsWithType(AdCanvasSize.Size6x5, "road", Vector2.Zero, target, 0, true);

        var board = Take()!;
        Assert.Null(Take());
        host.Step();
        target.Position = new(0, 15);
        host.Run(1);
        Assert.Equal(7.5f, board.Owner.Position.Y, 0.2f);
        host.Run(2);
        Assert.Equal(15, board.Owner.Position.Y, 0.2f);

        service.freeAll();
        Assert.False(board.Owner.IsActive);
        Assert.Same(board, Take());
    }
}
