namespace PimbrelJump;

/// <summary>A slice whose slide a developer can pause with Space and resume with Enter. Nothing in the game uses this.</summary>
public sealed class CarpetTutrialJumping : PimbrelCarpet
{
    public Tween? moveTween;

    protected override void OnFrame()
    {
        if (Input.WasPressed(Key.Space)) moveTween?.Pause();
        if (Input.WasPressed(Key.Enter)) moveTween?.Play();
    }
}
