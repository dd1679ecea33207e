using System.Collections;
using master;

namespace duzero.sdk;

/// <summary>
/// Delayed balance changes. Pending ones are applied when the game pauses or quits,
/// or at the next start if the game was killed.
/// </summary>
sealed class DelayedGrants : Component
{
    const string Key = "game_res_waiting";

    static DelayedGrants? instance;

    readonly List<Waiting> waiting = [];

    public readonly record struct Grant(string Name, int Amount);

    sealed record Waiting(Grant Grant, Action Apply);

    public static void Add(Grant grant, float seconds, Action apply)
    {
        if (!instance.Exists())
        {
            var root = new SceneObject(nameof(DelayedGrants));
            root.KeepAcrossScenes();
            root.Add<DelayedGrants>();
        }
        var entry = new Waiting(grant, apply);
        instance!.waiting.Add(entry);
        instance.Remember();
        instance.Run(instance.WaiAddRes(entry, seconds));
    }

    protected override void OnCreate()
    {
        instance = this;
        Recover();
    }

    protected override void OnPause(bool paused)
    {
        if (paused) ApplyAll();
    }

    protected override void OnQuit() => ApplyAll();

    protected override void OnDestroy() => instance = null;

    IEnumerator WaiAddRes(Waiting entry, float seconds)
    {
        yield return Wait.Seconds(seconds);
        Apply(entry);
    }

    /// <summary>Applies the changes that were pending when the game was killed.</summary>
    static void Recover()
    {
        var text = Prefs.GetString(Key);
        if (text == "") return;
        Prefs.Together(() =>
        {
            Prefs.Delete(Key);
            foreach (var grant in MasterHelper.JsonDeserialize<Grant[]>(text) ?? []) GameRes.doAddRes(grant.Name, grant.Amount, "", false, null);
        });
    }

    void ApplyAll()
    {
        while (waiting.Count > 0) Apply(waiting[0]);
    }

    // Stored together, so that a game killed in between neither loses the grant nor pays it twice.
    void Apply(Waiting entry)
    {
        if (!waiting.Remove(entry)) return;
        Prefs.Together(() =>
        {
            Remember();
            entry.Apply();
        });
    }

    void Remember()
    {
        if (waiting.Count == 0) Prefs.Delete(Key);
        else Prefs.SetString(Key, Json.Write(waiting.Select(w => w.Grant)));
    }
}
