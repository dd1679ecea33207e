using System.Numerics;

/// <summary>Reports the first finger's position in the world.</summary>
sealed class Finger : Component
{
    public Action<Vector2>? Down { get; set; }
    public Action<Vector2>? Held { get; set; }
    public Action<Vector2>? Up { get; set; }

    protected override void OnFrame()
    {
        if (Input.Touches.Count == 0 || Camera.Main is not { } camera) return;
        var position = camera.ToWorld(Input.Touches[0].Screen);
        switch (Input.Touches[0].Phase)
        {
            case TouchPhase.Began: Down?.Invoke(position); break;
            case TouchPhase.Ended: Up?.Invoke(position); break;
        }
        if (Input.Touches[0].Phase != TouchPhase.Ended) Held?.Invoke(position);
    }
}
