namespace Engine;

/// <summary>
/// Rasterises the texts of screens that haven't opened yet, one per frame, so that their first frame is as fast as the later ones.
/// </summary>
static class HiddenTexts
{
    const int FramesBetweenSearches = 240;

    static readonly Queue<Label> pending = [];

    static HiddenTexts() => Statics.OnReset(pending.Clear);

    public static void Advance()
    {
        if (pending.TryDequeue(out var label))
        {
            if (label.Exists()) label.DrawAhead();
        }
        else if (Time.Frame % FramesBetweenSearches == 0)
        {
            foreach (var found in Scenes.FindAll<Label>(withInactive: true))
            {
                if (!found.Owner.IsActive)
                    pending.Enqueue(found);
            }
        }
    }
}
