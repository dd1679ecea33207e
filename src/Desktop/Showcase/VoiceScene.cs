using System.Numerics;

/// <summary>The louder the player, the higher the hero flies.</summary>
static class VoiceScene
{
    public static void Build()
    {
        var canHear = Microphone.Start();
        Showcase.Stage("art/puzzles/flappy-bird/background", canHear ? "Sing!" : "No microphone: hold your finger down instead");
        Showcase.NewSprite("art/puzzles/flappy-bird/cloud-1", new Vector2(0, -3), cloud =>
        {
            cloud.Add<Flight>();
            new SceneObject("Hero", cloud)
            {
                LocalPosition = new Vector2(0, 0.35f),
                LocalScale = new Vector2(0.45f),
            }.Figure("art/hero/hero", "idle").Get<RigRenderer>().SortingOrder = 1;
        });
    }

    sealed class Flight : Component
    {
        const int SampleCount = Microphone.Rate / 20;

        float strength;

        protected override void OnFrame()
        {
            var loudness = Microphone.IsRecording ? MathF.Min(1, Microphone.Loudness(SampleCount) * 6) : Input.IsHeld ? 1 : 0;
            strength += (loudness - strength) * MathF.Min(1, 5 * Time.Delta);
            Owner.Position = new Vector2(MathF.Sin((float)Time.Now) * 0.3f, -3 + 5 * strength);
        }

        protected override void OnDestroy() => Microphone.End();
    }
}
