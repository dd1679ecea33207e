/// <summary>
/// Plays animations on the figure of the same object. Remembers each track's loop, so that playing it again doesn't restart it.
/// </summary>
public sealed class AnimationHandle : Component
{
    readonly Dictionary<int, string> layerAnimator = [];

    public RigRenderer skeletonAnimation => field ??= Get<RigRenderer>();
    public Renderer Renderer => skeletonAnimation;

    /// <summary>Returns the name if the figure has such an animation, otherwise null.</summary>
    public string? GetAnimation(string animationName) => skeletonAnimation.Has(animationName) ? animationName : null;

    /// <summary>
    /// Plays an animation. Unless it loops or <paramref name="isLastState"/> is set, the setup pose follows it.
    /// An unknown name empties the track.
    /// </summary>
    public void PlayAnimation(string stateName, float mixDuration = 0, int layer = 0, bool isLoop = true, bool isLastState = false)
    {
        if (GetAnimation(stateName) == null)
        {
            layerAnimator.Remove(layer);
            skeletonAnimation.Empty(layer);
            return;
        }
        if (isLoop && layerAnimator.GetValueOrDefault(layer) == stateName) return;
        layerAnimator[layer] = isLoop ? stateName : "";
        skeletonAnimation.Play(stateName, isLoop, layer, mixDuration);
        if (!isLoop && !isLastState) AddEmptyAnimation(layer, 0, skeletonAnimation.LengthOf(stateName));
    }

    public void AddAnimation(string stateName, int layer, bool isLoop, float delay) =>
        skeletonAnimation.Queue(stateName, isLoop, layer, delay);

    public void AddEmptyAnimation(int layer, float mixDuration, float delay) =>
        skeletonAnimation.Queue("", loop: false, layer, delay).Mix = mixDuration;

    public void ClearTrack(int index)
    {
        layerAnimator.Remove(index);
        skeletonAnimation.ClearTrack(index);
    }

    public void ResetAnimator()
    {
        layerAnimator.Clear();
        skeletonAnimation.ClearTracks();
    }

    public void AddEventListener(Action<string> handler) => skeletonAnimation.EventPassed += handler;
    public void RemoveEventListener(Action<string> handler) => skeletonAnimation.EventPassed -= handler;
    public void SetTimeScale(float timeScale) => skeletonAnimation.Speed = timeScale;
    public void Active() => Owner.ActiveSelf = true;
    public void Deactive() => Owner.ActiveSelf = false;
    public void SetSortingLayer(int layer) => skeletonAnimation.SortingLayer = layer;
}
