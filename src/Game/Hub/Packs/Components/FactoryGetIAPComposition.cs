using master;

/// <summary>Creates the components of a pack manager and finds them by class name; if two share a name, the first one counts.</summary>
public sealed class FactoryGetIAPComposition : FactoryBase<string, IIAPComponent>
{
    public FactoryGetIAPComposition(AbsIAPManager iAPManager)
    {
        foreach (var type in MasterHelper.GetAllTypesThatImplement<IIAPComponent>())
        {
            if (dic.ContainsKey(type.Name)) continue;
            var component = (IIAPComponent)Activator.CreateInstance(type)!;
            component.Initialized(iAPManager);
            dic.Add(type.Name, component);
        }
    }
}
