/// <summary>Keeps one music object alive across scenes; a second one destroys itself. Nothing in the game uses this.</summary>
public sealed class BackgroundMusic : Component
{
    public static BackgroundMusic? backgroundMusic;

    protected override void OnCreate()
    {
        if (backgroundMusic.Exists())
        {
            Owner.Destroy();
            return;
        }
        backgroundMusic = this;
        Owner.KeepAcrossScenes();
    }

    protected override void OnDestroy()
    {
        if (backgroundMusic == this) backgroundMusic = null;
    }
}
