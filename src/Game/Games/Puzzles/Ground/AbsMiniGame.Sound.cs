public abstract partial class AbsMiniGame
{
    const float DeepestPitch = 0.9f, PitchRange = 0.5f;

    /// <summary>Plays a sound whose pitch rises with the player's progress, from 0 at the start to 1 at the last step.</summary>
    protected static void PlayClimbing(string sound, float share) =>
        SoundManager.Instance.PlaySFX(Assets.Clip(sound), 1, DeepestPitch + PitchRange * share);
}
