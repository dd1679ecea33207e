public abstract partial class AbsMiniGame
{
    const float MinPitch = 0.9f, PitchRange = 0.5f;

    /// <summary>Plays a sound whose pitch rises with the player's progress, from 0 at the start to 1 at the last step.</summary>
    protected static void PlayProgressSound(string sound, float progress) =>
        SoundManager.Instance.PlaySFX(Assets.Clip(sound), 1, MinPitch + PitchRange * progress);
}
