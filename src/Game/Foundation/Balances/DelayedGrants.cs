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

    readonly List<PendingGrant> pending = [];

    /// <summary>Runs an action after some seconds. If the game is killed before, the next start adds the grant instead.</summary>
    public static void Add(Grant grant, float seconds, Action apply)
    {
        if (!instance.Exists())
        {
            var root = new SceneObject(nameof(DelayedGrants));
            root.KeepAcrossScenes();
            root.Add<DelayedGrants>();
        }
        var entry = new PendingGrant(grant, apply);
        instance!.pending.Add(entry);
        instance.Save();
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

    IEnumerator WaiAddRes(PendingGrant entry, float seconds)
    {
        yield return Wait.Seconds(seconds);
        Apply(entry);
    }

    /// <summary>Applies the changes that were pending when the game was killed.</summary>
    static void Recover()
    {
        var text = Prefs.GetString(Key);
        if (text == "") return;
        Prefs.Atomically(() =>
        {
            Prefs.Delete(Key);
            foreach (var grant in MasterHelper.JsonDeserialize<Grant[]>(text) ?? [])
                GameRes.doAddRes(grant.Name, grant.Amount, "", isLog: false, null);
        });
    }

    void ApplyAll()
    {
        while (pending.Count > 0) Apply(pending[0]);
    }

    // The balance and the list of pending changes are stored together, so that a
    // kill in between neither loses the change nor applies it twice.
    void Apply(PendingGrant entry)
    {
        if (!pending.Remove(entry)) return;
        Prefs.Atomically(() =>
        {
            Save();
            entry.Apply();
        });
    }

    void Save()
    {
        if (pending.Count == 0) Prefs.Delete(Key);
        else Prefs.SetString(Key, Json.Write(pending.Select(w => w.Grant)));
    }

    public readonly record struct Grant(string Name, int Amount);

    sealed record PendingGrant(Grant Grant, Action Apply);
}
