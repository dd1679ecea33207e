public abstract partial class AbsMiniGame
{
    const float DeepestPitch = 0.9f, PitchRange = 0.5f;

    /// <summary>A sound that climbs with the player's success, from 0 at the beginning to 1 at the last step.</summary>
    protected static void PlayClimbing(string sound, float share) =>
        SoundManager.Instance.PlaySFX(Assets.Clip(sound), 1, DeepestPitch + PitchRange * share);
}
