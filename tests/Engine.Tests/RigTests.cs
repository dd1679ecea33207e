namespace Engine.Tests;

public sealed class RigTests : IDisposable
{
    readonly HeadlessHost host = new();
    readonly string assets = Assets.Root;
    readonly RigRenderer rig;

    /// <summary>
    /// Builds a box with a hat: "go" moves the box 100 pixels a second, "sit" lowers it, "lift" raises the hat,
    /// and "fade" halves the opacity of both.
    /// </summary>
    public RigTests()
    {
        Assets.Root = Directory.CreateTempSubdirectory().FullName;
        File.WriteAllText(Path.Combine(Assets.Root, "man.svg"),
            """<svg viewBox="0 0 200 200"><defs><g id="no"/></defs><g id="hat"/><g id="box"><g id="inner"/></g></svg>""");
        File.WriteAllText(Path.Combine(Assets.Root, "man.rig.json"), """
            { "size": [200, 200],
              "bones": { "hat": { "parent": "box", "pivot": [100, 50] }, "box": { "pivot": [100, 100] } },
              "animations": {
                "go": { "length": 1, "loop": true, "events": [[0.5, "step"]],
                  "tracks": { "box": { "move": [[0, 0, 0], [0.5, 50, 0], [1, 100, 0]] } } },
                "sit": { "length": 0.5, "loop": false, "tracks": { "box": { "move": [[0, 0, 40]] } } },
                "lift": { "length": 1, "loop": false, "events": [[0, "up"], [1, "top"]], "tracks": { "hat": { "move": [[0, 0, -30]] } } },
                "fade": { "length": 1, "loop": false, "tracks": { "box": { "alpha": [[0, 0.5]] } } } } }
            """);
        rig = new SceneObject("man").Add(new RigRenderer { Figure = "man", Pivot = new(0.5f), PixelsPerUnit = 1 });
        host.Step(0.001f);
    }

    public void Dispose()
    {
        Directory.Delete(Assets.Root, recursive: true);
        Assets.Root = assets;
        host.Dispose();
    }

    (Vector2 Box, Vector2 Hat, float Alpha) DrawnPose()
    {
        var painter = new RecordingPainter();
        rig.Draw(painter);
        Assert.Equal(["man#hat", "man#box"], painter.Drawn.Select(d => d.Name));
        return (Round(painter.Drawn[1].Area.Center), Round(painter.Drawn[0].Area.Center), painter.Drawn[0].Alpha);
    }

    static Vector2 Round(Vector2 point) => new(MathF.Round(point.X), MathF.Round(point.Y));

    [Theory]
    [InlineData("", 0, 0, 0, 0, 1)]
    [InlineData("go", 50, 0, 50, 0, 1)]
    [InlineData("sit", 0, -40, 0, -40, 1)]
    [InlineData("go lift", 50, 0, 50, 30, 1)]
    [InlineData("go sit", 0, -40, 0, -40, 1)]
    [InlineData("go fade", 50, 0, 50, 0, 0.5f)]
    [InlineData("go nonsense", 50, 0, 50, 0, 1)]
    public void Animations_on_higher_tracks_override_those_on_lower_ones(
        string animations, float boxX, float boxY, float hatX, float hatY, float alpha)
    {
        var track = 0;
        foreach (var name in animations.Split(' ')) rig.Play(name, track: track++);
        host.Run(0.5f);
        Assert.Equal((new Vector2(boxX, boxY), new Vector2(hatX, hatY), alpha), DrawnPose());
    }

    [Fact]
    public void A_new_animation_blends_in_until_nothing_of_the_previous_one_remains()
    {
        rig.Play("sit");
        host.Run(0.2f);
        rig.Play("lift", mix: 0.4f);
        Assert.Equal(-40, DrawnPose().Box.Y);
        host.Run(0.2f);
        Assert.Equal(new Vector2(0, -20), DrawnPose().Box);
        Assert.Equal(new Vector2(0, -5), DrawnPose().Hat);
        host.Run(0.2f);
        Assert.Equal(new Vector2(0, 0), DrawnPose().Box);
        Assert.Equal(new Vector2(0, 30), DrawnPose().Hat);
    }

    [Fact]
    public void Queued_animations_play_in_turn_and_each_completed_pass_is_reported()
    {
        var events = new List<string>();
        rig.Completed += (track, name) => events.Add($"{name} {track} over");
        rig.EventPassed += events.Add;
        rig.Play("sit").OnComplete = () => events.Add("sat");
        rig.Queue("go", loop: true);
        rig.Queue("", delay: 2.7f);
        host.Run(0.6f);
        Assert.Equal("go", rig.Current()!.Animation);
        host.Run(2.3f);
        Assert.Null(rig.Current());
        Assert.Equal(["sat", "sit 0 over", "step", "go 0 over", "step", "go 0 over"], events);
    }

    [Theory]
    [InlineData(1 / 60f)]
    [InlineData(1 / 32f)]
    public void Events_at_the_start_and_the_end_are_raised_once_in_each_pass(float frameLength)
    {
        var events = new List<string>();
        rig.EventPassed += events.Add;
        rig.Play("lift", loop: true);
        for (var time = 0f; time < 2.5f; time += frameLength) host.Step(frameLength);
        Assert.Equal(["up", "top", "up", "top", "up"], events);
    }

    [Fact]
    public void An_animation_pauses_with_game_time_unless_it_is_unscaled()
    {
        Time.Scale = 0;
        rig.Play("go");
        host.Run(0.5f);
        Assert.Equal(0, DrawnPose().Box.X);
        rig.Unscaled = true;
        host.Run(0.5f);
        Assert.Equal(50, DrawnPose().Box.X);
    }
}
