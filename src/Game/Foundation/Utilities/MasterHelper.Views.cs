namespace master;

public static partial class MasterHelper
{
    /// <summary>
    /// Provides one view per item: reuses existing views, adds clones of the template to the holder for missing ones, and hides the
    /// rest. The template is hidden, and so are its clones until <paramref name="onSetup"/> shows them.
    /// </summary>
    public static void InitListObj<TData, TView>(IReadOnlyCollection<TData>? data, TView objPf, List<TView>? objs, SceneObject holdObj,
        Action<TView, int>? onSetup)
        where TView : Component => InitListObj(data?.Count ?? 0, objPf, objs, holdObj, onSetup);

    public static void InitListObj<TView>(int num, TView objPf, List<TView>? objs, SceneObject holdObj, Action<TView, int>? onSetup)
        where TView : Component
    {
        objs ??= [];
        objPf.Owner.ActiveSelf = false;
        for (var j = 0; j < num; j++)
        {
            if (j == objs.Count) objs.Add(objPf.Owner.Clone(holdObj, withListeners: true).Get<TView>());
            onSetup?.Invoke(objs[j], j);
        }
        for (var j = Math.Max(0, num); j < objs.Count; j++) objs[j].Owner.ActiveSelf = false;
    }

    /// <summary>Like <see cref="InitListObj{TData,TView}"/>, but returns a sequence for the caller to fill.</summary>
    public static Sequence InitListObjTween<TData, TView>(IReadOnlyCollection<TData>? data, TView objPf, List<TView>? objs,
        SceneObject holdObj, Action<TView, int>? onSetup)
        where TView : Component
    {
        InitListObj(data, objPf, objs, holdObj, onSetup);
        return new Sequence();
    }
}
