using System.Collections;
using duzero.sdk;

/// <summary>A row of reward entries, filtered by their kinds and shown at once or one after another.</summary>
public sealed class ListResUI : Component
{
    const float RevealGap = 0.15f;

    /// <summary>Template of the entries.</summary>
    public required ResUI resPf;

    /// <summary>Parent of the entries; defaults to the component's own object.</summary>
    public SceneObject? holdRes;

    /// <summary>Kinds to leave out.</summary>
    public RES_type[] ignoreType = [];

    /// <summary>The only kinds to show, unless empty.</summary>
    public RES_type[] onlyType = [];

    /// <summary>Whether <see cref="holdRes"/> is hidden while there is nothing to show.</summary>
    public bool isOffOnNotData;

    readonly List<ResUI> listRes = [];
    readonly List<ResUI> listAnimRes = [];
    Routine? reveal;

    public IReadOnlyList<ResUI> ListRes => listRes;

    SceneObject Holder => holdRes ?? Owner;

    public void Init(IReadOnlyList<DataResource>? items, bool isAnim = false, bool isPlaySound = false)
    {
        reveal?.Stop();
        listAnimRes.Clear();
        items ??= [];
        if (items.Count > 0) Holder.ActiveSelf = true;

        var shown = 0;
        for (var i = 0; i < items.Count; i++)
        {
            var widget = WidgetAt(i);
            var isVisible = PassesFilter(items[i].dataTypeResource.type);
            widget.Owner.ActiveSelf = isVisible && !isAnim;
            if (!isVisible) continue;
            shown++;
            if (isAnim) listAnimRes.Add(widget);
            widget.Init(items[i]);
        }

        for (var i = items.Count; i < listRes.Count; i++) listRes[i].Owner.ActiveSelf = false;
        if (shown == 0 && isOffOnNotData) Holder.ActiveSelf = false;
        if (IsLive) StartReveal();
    }

    // Entries that were set while a popup was closed are revealed when it opens.
    protected override void OnEnable() => StartReveal();

    protected override void OnStart() => resPf.Owner.ActiveSelf = false;

    bool PassesFilter(RES_type type) => !ignoreType.Contains(type) && (onlyType.Length == 0 || onlyType.Contains(type));

    ResUI WidgetAt(int index)
    {
        while (listRes.Count <= index) listRes.Add(resPf.Owner.Clone(Holder, withListeners: true).Get<ResUI>());
        return listRes[index];
    }

    void StartReveal()
    {
        if (listAnimRes.Count > 0) reveal = Run(Reveal());
    }

    IEnumerator Reveal()
    {
        for (var i = 0; i < listAnimRes.Count; i++)
        {
            if (i > 0) yield return Wait.Realtime(RevealGap);
            listAnimRes[i].Owner.ActiveSelf = true;
        }
        listAnimRes.Clear();
    }
}
