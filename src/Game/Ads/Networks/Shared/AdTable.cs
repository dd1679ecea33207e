namespace duzero.sdk;

/// <summary>Builds the placements of one ad kind, first from a remote setting, then from the built-in list.</summary>
public abstract class AdTable
{
    /// <summary>Label of a build in the log.</summary>
    public required string Title { get; init; }

    /// <summary>Label of a failed build in the log.</summary>
    public required string Failure { get; init; }

    /// <summary>Label of new entries from the remote settings in the log.</summary>
    public string ShortName { get; init; } = "";

    /// <summary>Whether it is rebuilt whenever remote settings arrive, even without new entries.</summary>
    public bool IsAlwaysRebuilt { get; init; }

    /// <summary>Called when remote settings bring new entries.</summary>
    public Action? Renewed { get; init; }

    /// <summary>Returns the entries from the remote settings, separated by '#'.</summary>
    public required Func<ObjectAdsCf, string> Setting { get; init; }

    /// <summary>The built-in entries, separated by '#'.</summary>
    public required string BuiltIn { get; init; }

    /// <summary>Called after each build, with a function that returns whether either list names a placement.</summary>
    public Action<Func<string, bool>> AfterBuild { get; init; } = static _ => { };

    public void Build(ObjectAdsCf config)
    {
        var setting = Setting(config);
        Log.Info($"mysdk: ads {Title}={setting}");
        try
        {
            foreach (var entry in setting.Split('#')) Add(entry, isReplaceIds: true);
            foreach (var entry in BuiltIn.Split('#')) Add(entry, isReplaceIds: false);
        }
        catch (Exception e)
        {
            Log.Info($"mysdk: ads {Failure} ex={e}");
        }
        AfterBuild(name => setting.Contains(name, StringComparison.Ordinal) || BuiltIn.Contains(name, StringComparison.Ordinal));
    }

    /// <summary>Returns whether the remote setting names a placement or an id that the table lacks.</summary>
    public bool HasNewEntries(ObjectAdsCf config)
    {
        foreach (var entry in Setting(config).Split('#'))
        {
            // Malformed entries are skipped, as they are when the table is built.
            var fields = entry.Split(',');
            if (fields.Length != 3 || fields[2].Length < 6) continue;
            var ids = fields[2].Split(';');
            foreach (var name in fields[0].Split(';', StringSplitOptions.RemoveEmptyEntries))
            {
                var isNew = IdsOf(name) is { } existing ? !Array.TrueForAll(ids, existing.isContainAdId) : name.Length > 2;
                if (isNew) return true;
            }
        }
        return false;
    }

    public abstract void Clear();

    /// <summary>Sets whether there are new ids; a load in progress then restarts with them.</summary>
    public abstract void MarkNew(bool isNew);

    protected abstract void Add(string entry, bool isReplaceIds);
    protected abstract AdECPMs? IdsOf(string placement);
}

/// <summary>The table of one kind of placement record, with the ads that are loaded from it.</summary>
public sealed class AdTable<T>(AdsBase network, OrderedDictionary<string, T> records, AdWaterfall<T>? ads) : AdTable
    where T : AdPlacementBase, new()
{
    public override void Clear() => records.Clear();

    public override void MarkNew(bool isNew) => ads?.HasNewIds = isNew;

    protected override void Add(string entry, bool isReplaceIds) => network.addAdPlacement(records, entry, isReplaceIds);

    protected override AdECPMs? IdsOf(string placement) => records.GetValueOrDefault(placement)?.adECPM;
}
