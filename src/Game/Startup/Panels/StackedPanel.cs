namespace GamePlugins;

/// <summary>
/// Base class of screens and popups. Each has two animations, a position in a stack, and a sibling index that determines
/// the z-order.
/// </summary>
public abstract class StackedPanel<T> : Component where T : StackedPanel<T>
{
    const float ClipMargin = 0.1f;

    public AnimationClip? showAnimationClip, hideAnimationClip;

    /// <summary>Whether a closed panel is kept for reuse instead of being destroyed.</summary>
    public bool isCache;

    Routine? followUp;

    public int mSortOrder => Owner.SiblingIndex;

    protected ClipPlayer? animation { get; private set; }
    protected abstract Stack<T> refStacks { get; }
    protected Action? hideCompletedCallback { get; set; }
    protected Action? showCompletedCallback { get; set; }

    protected abstract string Kind { get; }

    /// <summary>The manager, which outlives the panels and therefore runs what follows an animation.</summary>
    protected abstract Component RoutineHost { get; }

    protected bool HasShowClip => animation != null && showAnimationClip != null;
    protected bool HasHideClip => animation != null && hideAnimationClip != null;

    public void ChangeSortOrder(int n)
    {
        if (n != -1) Owner.SiblingIndex = n;
    }

    /// <summary>Returns the length in seconds, or 0 if the panel can't play the clip.</summary>
    public float GetAnimationClipDuration(AnimationClip? clip) => clip == null ? 0 : animation?.LengthOf(clip.Name) ?? 0;

    /// <summary>Moves the panel with this sort order to the top; the others stay below it, in the same order.</summary>
    public void MoveElementToTopStack(Stack<T> stack, int order)
    {
        LogStep("MoveElementToTopStack", $", order={order}");
        var entries = stack.Reverse().ToList();
        if (entries.Find(e => e.mSortOrder == order) is not { } moved) return;
        var next = entries[0].mSortOrder;
        entries.Remove(moved);
        entries.Add(moved);
        stack.Clear();
        foreach (var entry in entries)
        {
            entry.ChangeSortOrder(next);
            stack.Push(entry);
            next++;
        }
    }

    protected void InitAnimation()
    {
        animation = GetOrNull<ClipPlayer>();
        if (animation == null || showAnimationClip == null || hideAnimationClip == null) return;
        animation.AddClip(showAnimationClip, showAnimationClip.Name);
        animation.AddClip(hideAnimationClip, hideAnimationClip.Name);
    }

    protected void PlayShowClip(Action finished, float margin = ClipMargin)
    {
        if (!HasShowClip)
        {
            finished();
            return;
        }
        ScheduleFollowUp(GetAnimationClipDuration(showAnimationClip) + margin, finished);
        animation!.Play(showAnimationClip!.Name);
    }

    /// <summary>
    /// Plays the hiding animation, then calls <paramref name="finished"/>; if the game's clock is stopped, calls it immediately.
    /// </summary>
    protected void PlayHideClip(Action finished)
    {
        animation!.Play(hideAnimationClip!.Name);
        if (Time.Scale == 0) finished();
        else ScheduleFollowUp(GetAnimationClipDuration(hideAnimationClip), finished);
    }

    /// <summary>
    /// Runs an action after a delay and cancels the pending one, so that a panel that is reopened while it closes stays open.
    /// </summary>
    protected void ScheduleFollowUp(float seconds, Action action)
    {
        CancelFollowUp();
        followUp = RoutineHost.After(seconds, () =>
        {
            if (this.Exists()) action();
        });
    }

    protected void CancelFollowUp()
    {
        followUp?.Stop();
        followUp = null;
    }

    protected void RemoveFromStack()
    {
        var remaining = refStacks.Where(panel => panel != this).Reverse().ToList();
        refStacks.Clear();
        foreach (var panel in remaining) refStacks.Push(panel);
    }

    /// <summary>Hides the panel for reuse, or destroys it.</summary>
    protected void CacheOrDestroy(List<T> cache)
    {
        if (!isCache)
        {
            if (Owner.IsActive) Owner.DestroyNow();
            return;
        }
        Owner.ActiveSelf = false;
        if (cache.Contains((T)this)) LogStep("Destroy", ", cache follow err");
        else cache.Add((T)this);
    }

    protected void LogStep(string step, string more = "") => Log.Info($"mysdk: {Kind} {step} {Owner.Name}{more}");
}
