/// <summary>Plays a particle effect wherever a finger touches the screen.</summary>
public sealed class ClickFX : Component
{
    public required Particles clickParticle;

    /// <summary>The object with the effect; it is moved to each touch.</summary>
    public required SceneObject rect;

    protected override void OnFrame()
    {
        foreach (var touch in Input.Touches)
        {
            if (touch.Phase != TouchPhase.Began) continue;
            rect.Position = Canvas.FromScreen(touch.Screen);
            clickParticle.Play();
        }
    }
}
