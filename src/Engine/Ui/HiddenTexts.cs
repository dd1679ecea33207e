namespace Engine;

/// <summary>Gets the texts of screens that wait to be opened ready, one a frame, so that their first picture comes as fast as the later ones.</summary>
static class HiddenTexts
{
    const int FramesBetweenSearches = 240;

    static readonly Queue<Label> waiting = [];

    static HiddenTexts() => Statics.OnReset(waiting.Clear);

    public static void Advance()
    {
        if (waiting.TryDequeue(out var label))
        {
            if (label.Exists()) label.DrawAhead();
        }
        else if (Time.Frame % FramesBetweenSearches == 0)
            foreach (var found in Scenes.FindAll<Label>(withInactive: true))
                if (!found.Owner.IsActive)
                    waiting.Enqueue(found);
    }
}
